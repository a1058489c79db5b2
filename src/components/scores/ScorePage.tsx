import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScoreDetailsParams } from '@/common/navigation';
import { Images } from '@/common/images';
import { type Colors, sectionColor } from '@/common/palette';
import type { SectionIndex } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

import { AppButton } from '../AppButton';
import { AppButtonHeader } from '../AppButtonHeader';
import { AppContainer } from '../AppContainer';
import { ScrollView, Text } from '../basics';
import { ScoreDisappear } from './ScoreDisappear';
import { UserScoreProfile } from './UserScoreProfile';

type Props = {
  section: SectionIndex;
  /** The question's public number. */
  id?: string;
  params: ScoreDetailsParams;
  /** Answers of a mock test may be given once more. */
  onRedo(): unknown;
  children: ReactNode;
};

/** The page of one scored answer: who gave it, what it was worth, and until when it is kept. */
export function ScorePage({ section, id = '', params, onRedo, children }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const theme = useTheme();
  const student_name = useStudent((student) => student.student_name);
  const color = sectionColor(theme, section);
  const { response, isRedoVisible = false } = params;

  return (
    <AppContainer
      backgroundColor={color}
      barStyle="light-content"
      bottomColor={theme.colors.whiteDM2}
    >
      <AppButtonHeader title={`#${id}`} color={color} isImageVisible={false} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <UserScoreProfile sectionData={response} userData={{ student_name }} route={params} />
        {children}
        <ScoreDisappear studentId={response.student_id} date={response.created_at} />
        {isRedoVisible && (
          <View style={styles.redo}>
            <Text style={styles.question}>{t('VEXA_704')}</Text>
            <AppButton
              label={t('VEXA_591')}
              image={Images.redo}
              imageStyle={styles.icon}
              labelStyle={styles.label}
              containerStyle={{ backgroundColor: color }}
              onPress={onRedo}
            />
          </View>
        )}
      </ScrollView>
    </AppContainer>
  );
}

/** The white card of the score itself. */
export function ScoreBlock({ children }: { children: ReactNode }) {
  const styles = useStyles(myStyles);
  return <View style={styles.block}>{children}</View>;
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: {
      alignSelf: 'center',
      gap: space.l,
      maxWidth: 760,
      padding: space.l,
      paddingBottom: space.xxl,
      width: '100%',
    },
    block: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      gap: space.l,
      padding: space.l,
    },
    redo: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: space.m,
      justifyContent: 'center',
    },
    question: { color: colors.themeGrayDM1, flexShrink: 1, fontSize: textSize.label },
    icon: { tintColor: colors.white },
    label: { color: colors.white },
  });
