import { Image, StyleSheet, View } from 'react-native';

import { Const } from '@/common/constants';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useParams } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text } from '@/components/basics';
import { AppTargetScore } from '@/components/scores/AppTargetScore';
import { type TextKey, useText } from '@/localisation';
import { useStudent } from '@/store/student';

type Row = {
  type: 'overall' | 'reading' | 'writing' | 'listening' | 'speaking';
  name: TextKey;
  image: number;
  color: keyof Colors;
};

const rows: Row[] = [
  { type: 'overall', name: 'VEXA_94', image: Images.overall, color: 'redShadeE83' },
  { type: 'reading', name: 'VEXA_95', image: Images.readingFull, color: 'greenShade2F' },
  { type: 'writing', name: 'VEXA_96', image: Images.writingFull, color: 'skyShade67' },
  { type: 'listening', name: 'VEXA_97', image: Images.listenFull, color: 'blueShade18' },
  { type: 'speaking', name: 'VEXA_98', image: Images.speakingFull, color: 'themeOrange' },
];

/** What the scores of a full mock test say about the student. */
export function ScoreFeedbackReportScreen() {
  useScreenEvent(Const.analytics.ScoreFeedbackReportScreen);
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  const { data } = useParams('ScoreFeedbackReportScreen');
  const isAcademic = useStudent(({ pte_mode }) => pte_mode) === 0;
  const scores = isAcademic ? data.results : data.student_mock_test_result;
  const target = Number(data.show_target_score) === 0 ? '-' : data.show_target_score;
  return (
    <AppContainer backgroundColor={colors.skyShade01DM2} barStyle="light-content">
      <AppButtonHeader color={colors.skyShade01DM2} isImageVisible={false} title={t('VEXA_167')} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.top}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('VEXA_101')}
          </Text>
          <AppTargetScore
            target={target}
            color={colors.skyShade01DM2}
            customStyle={styles.target}
          />
        </View>
        <View style={styles.banner}>
          <Text style={styles.analysed}>{t('VEXA_102')}</Text>
          <Image source={Images.rightClick} style={styles.tick} />
        </View>
        {rows.map((row) => (
          <Feedback key={row.type} row={row} text={data[row.type]} score={scores?.[row.type]} />
        ))}
      </ScrollView>
    </AppContainer>
  );
}

function Feedback({ row, text, score }: { row: Row; text: string; score?: string }) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  const color = colors[row.color];
  return (
    <View accessible style={styles.box}>
      <View style={styles.section}>
        <Image source={row.image} style={styles.picture} />
        <Text style={[styles.name, { color }]}>{t(row.name)}</Text>
      </View>
      <Text style={styles.text}>{text}</Text>
      {!!score && <Text style={[styles.score, { backgroundColor: color }]}>{score}</Text>}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.m, padding: space.l },
    top: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.m,
      justifyContent: 'space-between',
    },
    heading: { flexShrink: 1, fontFamily: Fonts.bold, fontSize: textSize.title },
    target: { position: 'relative', right: 0, top: 0 },
    banner: {
      alignItems: 'center',
      backgroundColor: colors.skyShade01DM2,
      borderRadius: radius.m,
      flexDirection: 'row',
      justifyContent: 'space-between',
      padding: space.l,
    },
    analysed: { color: colors.white, fontFamily: Fonts.bold },
    tick: { height: 24, resizeMode: 'contain', tintColor: colors.white, width: 24 },
    box: {
      alignItems: 'flex-start',
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      flexDirection: 'row',
      gap: space.m,
      overflow: 'hidden',
      padding: space.m,
    },
    section: { alignItems: 'center', gap: space.xs, minWidth: 56 },
    picture: { height: 44, resizeMode: 'contain', width: 44 },
    name: { fontFamily: Fonts.semi_bold, fontSize: textSize.small, textAlign: 'center' },
    text: {
      flex: 1,
      fontSize: textSize.label,
      lineHeight: 20,
      marginTop: space.l, // below the score
      textAlign: 'justify',
    },
    score: {
      borderBottomLeftRadius: radius.m,
      color: colors.white,
      fontFamily: Fonts.bold,
      fontSize: textSize.label,
      minWidth: 2 * space.xl,
      padding: space.xs,
      position: 'absolute',
      right: 0,
      textAlign: 'center',
      top: 0,
    },
  });
