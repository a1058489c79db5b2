import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useTheme } from '@/common/theme';

type Props = {
  /** Outer diameter. */
  size: number;
  thickness: number;
  /** From 0 to 1, clockwise from the top; what is no number fills nothing. */
  share: number;
  color: string;
  trackColor: string;
  /** Radius of a dot at the end of the fill. It stands out of the ring, for which there should be room. */
  dot?: number;
  /** In the middle. */
  children?: ReactNode;
};

export function ProgressRing({ size, thickness, share, color, trackColor, dot, children }: Props) {
  const { dark } = useTheme();
  const filled = Math.min(1, Math.max(0, share || 0));
  const middle = size / 2;
  const radius = (size - thickness) / 2;
  const length = 2 * Math.PI * radius;
  const angle = 2 * Math.PI * filled;
  const circle = { cx: middle, cy: middle, r: radius, strokeWidth: thickness, fill: 'none' };
  const margin = Math.max(0, (dot ?? 0) - thickness / 2);
  const side = size + 2 * margin;
  return (
    <View style={[styles.ring, { height: size, width: size }]}>
      <Svg
        width={side}
        height={side}
        viewBox={`${-margin} ${-margin} ${side} ${side}`}
        style={[styles.drawing, { left: -margin, top: -margin }]}
      >
        <Circle {...circle} stroke={trackColor} strokeOpacity={dark ? 0.3 : 1} />
        {filled > 0 && (
          <Circle
            {...circle}
            stroke={color}
            strokeDasharray={[length * filled, length]}
            strokeLinecap="round"
            transform={`rotate(-90 ${middle} ${middle})`}
          />
        )}
        {dot !== undefined && (
          <Circle
            cx={middle + radius * Math.sin(angle)}
            cy={middle - radius * Math.cos(angle)}
            r={dot}
            fill={color}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute' },
});
