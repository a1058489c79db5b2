import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../basics';

type Value = number | string;
type Props = {
  words?: Value;
  /** Spoken answers count their good words here, ... */
  time?: Value;
  /** ... and their bad ones here. */
  language?: Value;
  fromSpeaking?: boolean;
  averageWord?: Value;
  /** Read aloud and repeat sentence, which have average words, too. */
  isTypeRAOrRS?: boolean;
};

/** What there is to count in an answer. */
export function WordTimeLanguageContainer({
  words,
  time,
  language,
  fromSpeaking = false,
  averageWord,
  isTypeRAOrRS = false,
}: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const tiles = [
    { title: t('VEXA_143'), value: words || 0, color: colors.blackDM1 },
    fromSpeaking
      ? { title: t('VEXA_245'), value: time || 0, color: colors.themeGreen }
      : { title: t('VEXA_134'), value: time || 0, color: colors.blackDM1 },
    ...(isTypeRAOrRS
      ? [{ title: t('VEXA_744'), value: averageWord || 0, color: colors.wrongDictColor }]
      : []),
    fromSpeaking
      ? { title: t('VEXA_246'), value: language || 0, color: colors.red }
      : { title: t('VEXA_144'), value: language || t('VEXA_332'), color: colors.blackDM1 },
  ];
  return (
    <View style={styles.row}>
      {tiles.map(({ title, value, color }) => (
        <View key={title} style={styles.tile}>
          <Text style={styles.title}>{title}</Text>
          <Text style={[styles.value, { color }]}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: space.s },
    tile: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      flex: 1,
      gap: space.xs,
      justifyContent: 'space-between',
      paddingHorizontal: space.xs,
      paddingVertical: space.m,
    },
    title: { color: colors.grayShade63, fontSize: textSize.small, textAlign: 'center' },
    value: { fontFamily: Fonts.bold, textAlign: 'center' },
  });
