import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PieChart } from 'react-native-gifted-charts';

import { Fonts } from '@/common';
import { type Colors, Opacity } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';

export type Slice = { name: string; value: number; color: string };

type Props = {
  slices: Slice[];
  /** The radius of a hole in the middle. */
  hole?: number;
  children?: ReactNode;
};

/** A tap on a slice shows its value. */
export function Pie({ slices, hole, children }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const isEmpty = slices.every(({ value }) => !value);
  const renderValue = (index: number) => {
    const { name, color, value } = slices[index] ?? {};
    return (
      <View style={styles.tooltip}>
        <View style={[styles.square, { backgroundColor: color }]} />
        <Text style={styles.value}>{name}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    );
  };
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={slices.map(({ name, value }) => `${name}: ${value}`).join(', ')}
    >
      <PieChart
        data={isEmpty ? [{ value: 1, color: colors.grayShade62 }] : slices}
        radius={RADIUS}
        donut={hole !== undefined}
        innerRadius={hole}
        innerCircleColor={colors.whiteDM1}
        showTooltip={!isEmpty}
        tooltipComponent={renderValue}
        centerLabelComponent={children ? () => children : undefined}
      />
    </View>
  );
}

const RADIUS = 100;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    tooltip: {
      alignItems: 'center',
      backgroundColor: `${colors.blackShade20DM1}${Opacity[50]}`,
      borderRadius: radius.s,
      flexDirection: 'row',
      gap: space.xs,
      padding: space.s,
    },
    square: { height: 10, width: 10 },
    value: { color: colors.whiteDM1, fontFamily: Fonts.semi_bold, fontSize: textSize.label },
  });
