import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { space, textSize, useTheme } from '@/common/theme';

import { Text } from '../basics';
import { ProgressRing } from '../ProgressRing';

type Props = {
  heading: string;
  val?: number | string;
  totVal?: number | string;
  /** From 0 to 1; filled to whole tenths. */
  percentage?: number;
  color: string;
};

/** A score as a dial: "65/90". */
export function AppAIComponent({ heading, val, totVal, percentage = 0, color }: Props) {
  const { colors } = useTheme();
  const score = `${val || 0}`;
  const total = `/${totVal || 0}`;
  return (
    <View accessible accessibilityLabel={`${heading}: ${score}${total}`} style={styles.dial}>
      <Text style={styles.heading}>{heading}</Text>
      <ProgressRing
        size={60}
        thickness={5}
        // 0.7 * 10 is a little less than 7 for a computer.
        share={Math.floor(percentage * 10 + 1e-9) / 10}
        color={color}
        trackColor={colors.grayShadeB2DM1}
      >
        <Text style={[styles.total, { color: colors.themeGrayDM1 }]}>
          <Text style={[styles.score, score.length > 3 && styles.long, { color }]}>{score}</Text>
          {total}
        </Text>
      </ProgressRing>
    </View>
  );
}

const styles = StyleSheet.create({
  dial: { alignItems: 'center', gap: space.s },
  heading: { fontFamily: Fonts.medium, fontSize: textSize.label, textAlign: 'center' },
  total: { fontFamily: Fonts.medium, fontSize: 10 },
  score: { fontFamily: Fonts.bold, fontSize: textSize.body },
  long: { fontSize: textSize.small },
});
