import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PieChart } from 'react-native-gifted-charts';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';

type Figure = { name: string; value: number };
type Slice = Figure & { color: string };

type Props = {
  slices: Slice[];
  /** The radius of a disc in the middle. */
  hole?: number;
  /** Its value stands on the disc. */
  middle?: Figure;
};

/** A tap on a slice shows its value, until the next tap on it. */
export function Pie({ slices, hole, middle }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const [place, setPlace] = useState<number>();
  const chosen = slices.find((_, index) => index === place);
  const figures: Figure[] = middle ? [middle, ...slices] : slices;
  const isEmpty = slices.every(({ value }) => !value);
  const badge = middle && <Text style={styles.middle}>{middle.value}</Text>;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={figures.map(({ name, value }) => `${name}: ${value}`).join(', ')}
      style={styles.chart}
    >
      <PieChart
        data={isEmpty ? [{ value: 1, color: colors.grayShade62 }] : slices}
        radius={100}
        donut={hole !== undefined}
        innerRadius={hole}
        innerCircleColor={colors.whiteDM1}
        centerLabelComponent={badge && (() => badge)}
        onPress={(_: Slice, index: number) => setPlace(index === place ? undefined : index)}
      />
      {chosen && !isEmpty && (
        <View style={styles.tooltip}>
          <View style={[styles.square, { backgroundColor: chosen.color }]} />
          <Text style={styles.value}>{chosen.name}</Text>
          <Text style={styles.value}>{chosen.value}</Text>
        </View>
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    chart: { alignItems: 'center', justifyContent: 'center' },
    middle: { fontFamily: Fonts.bold, fontSize: textSize.body },
    tooltip: {
      alignItems: 'center',
      backgroundColor: colors.blackShade20DM1,
      borderRadius: radius.s,
      flexDirection: 'row',
      gap: space.xs,
      padding: space.s,
      pointerEvents: 'none',
      position: 'absolute',
    },
    square: { height: 10, width: 10 },
    value: { color: colors.whiteDM1, fontFamily: Fonts.semi_bold, fontSize: textSize.label },
  });
