import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { radius, space } from '@/common/theme';

type Props = {
  /** What it tells of, for screen readers. */
  name: string;
  /** Of the track's width. */
  percentage: number;
  color: string;
  trackColor: string;
  style?: StyleProp<ViewStyle>;
};

/** A thin, rounded bar that fills from the left. */
export function ProgressBar({ name, percentage, color, trackColor, style }: Props) {
  const now = Math.min(100, Math.max(0, percentage || 0));
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={name}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={now}
      style={[styles.track, { backgroundColor: trackColor }, style]}
    >
      <View style={[styles.fill, { backgroundColor: color, width: `${now}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: radius.round, height: space.s, overflow: 'hidden' },
  fill: { borderRadius: radius.round, height: '100%' },
});
