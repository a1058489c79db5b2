import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { AllColor, type Colors, Opacity } from '@/common/palette';
import { space, textSize, useStyles, useTheme } from '@/common/theme';

import { Text } from '../basics';
import { ProgressBar } from '../ProgressBar';

type Props = {
  title?: string;
  color?: string;
  userScore?: number | string;
  /** Without it the score stands alone. */
  finalScore?: number | string | false;
  /** From 0 to 1. */
  progress?: number;
};

/** One skill of an answer: its points and a bar. */
export function SkillProgress({
  title = '',
  color = AllColor.white,
  userScore = 0,
  finalScore = 0,
  progress = 0,
}: Props) {
  const styles = useStyles(myStyles);
  const { colors, dark } = useTheme();
  return (
    <View style={styles.skill}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.total}>
          <Text style={[styles.score, { color }]}>{userScore}</Text>
          {!!finalScore && `/${finalScore}`}
        </Text>
      </View>
      <ProgressBar
        name={title}
        percentage={(progress || 0) * 100}
        color={color}
        trackColor={`${colors.grayShadeE1}${Opacity[dark ? 30 : 100]}`}
        style={styles.bar}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    skill: { gap: space.s, width: '100%' },
    row: { flexDirection: 'row', gap: space.m, justifyContent: 'space-between' },
    title: { color: colors.themeGrayDM1, flexShrink: 1, fontSize: textSize.label },
    total: { color: colors.grayShade63, fontSize: textSize.label },
    score: { fontFamily: Fonts.bold },
    bar: { height: 5 },
  });
