import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

type Props = {
  test: string;
  /** "29-02-2024". */
  date: string;
  /** Of 90; a sectional test has none. */
  overall?: number;
};

/** Whose report it is, of which test, and what it comes to. */
export function StudentCard({ test, date, overall }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const name = useStudent((student) => student.student_name);
  const image = useStudent((student) => student.student_image);
  return (
    <View style={styles.card}>
      <AppLoadingImage
        url={image}
        placeholderImg={Images.defaultImage}
        resizeMode="cover"
        style={styles.photo}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.line}>{test}</Text>
        <Text style={styles.line}>
          {t('VEXA_455')} : {date}
        </Text>
      </View>
      {overall !== undefined && (
        <View accessible style={styles.overall}>
          <Text style={styles.band}>{`${t('VEXA_94')} ${t('VEXA_178')}`}</Text>
          <Text style={styles.score}>{overall}</Text>
        </View>
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: space.m,
      padding: space.m,
    },
    photo: { borderRadius: radius.round, height: 56, width: 56 },
    /** On small phones the score stands below. */
    texts: { flex: 1, gap: space.xs, minWidth: 150 },
    name: { fontFamily: Fonts.semi_bold },
    line: { color: colors.grayShade63, fontSize: textSize.label },
    overall: {
      alignItems: 'center',
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.s,
      borderWidth: 1,
      flexGrow: 1,
      overflow: 'hidden',
    },
    band: {
      backgroundColor: colors.skyShade01DM2,
      color: colors.darkBlue,
      fontFamily: Fonts.medium,
      fontSize: textSize.small,
      paddingHorizontal: space.s,
      paddingVertical: space.xs,
      textAlign: 'center',
      width: '100%',
    },
    score: { fontFamily: Fonts.bold, fontSize: textSize.display, paddingVertical: space.xs },
  });
