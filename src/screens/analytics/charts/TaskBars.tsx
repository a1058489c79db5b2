import { StyleSheet, View } from 'react-native';
import { BarChart } from 'react-native-gifted-charts';
import { useReducedMotion } from 'react-native-reanimated';

import type { TotalPracticingCount } from '@/api/records/analytics';
import { Fonts } from '@/common/fonts';
import { type Colors, Opacity, sectionColor } from '@/common/palette';
import { offeredTypes } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { useStudent } from '@/store/student';

import { ModuleDotsWithName } from './ModuleDotsWithName';
import { useAxes } from './useAxes';

type Bar = { label: string; value: number; frontColor: string };

/** A bar for each task, in the colour of its section. A tap on one shows its value. */
export function TaskBars({ tasks }: { tasks: TotalPracticingCount }) {
  const styles = useStyles(myStyles);
  const theme = useTheme();
  const isStill = useReducedMotion();
  const types = offeredTypes(useStudent(({ pte_mode = 0 }) => pte_mode));
  // Nothing but its place tells which task a bar belongs to.
  const sectionAt = (place: number) => types[place]?.activeIndex ?? 3;
  const bars = tasks
    .map(({ x, y, isHide }, place) => ({ label: x, value: y, isHide, section: sectionAt(place) }))
    .filter(({ isHide }) => !isHide);
  const axes = useAxes(Math.max(0, ...bars.map(({ value }) => value)));

  const renderValue = ({ label, value, frontColor }: Bar) => (
    <View style={styles.tooltip}>
      <Text style={styles.text}>{label}</Text>
      <View style={styles.line}>
        <View style={[styles.square, { backgroundColor: frontColor }]} />
        <Text style={styles.text}>{value}</Text>
      </View>
    </View>
  );
  return (
    <>
      <ModuleDotsWithName
        figuresOf={(index) =>
          bars
            .filter(({ section }) => section === index)
            .map(({ label, value }) => `${label} ${value}`)
        }
      />
      <View aria-hidden style={styles.chart}>
        <BarChart
          {...axes}
          data={bars.map(({ label, value, section }) => ({
            label,
            value,
            frontColor: sectionColor(theme, section),
          }))}
          height={300}
          barWidth={20}
          renderTooltip={renderValue}
          isAnimated={!isStill}
        />
      </View>
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    chart: { overflow: 'hidden' },
    tooltip: {
      backgroundColor: `${colors.blackDM1}${Opacity[70]}`,
      borderRadius: radius.s,
      padding: space.s,
    },
    line: { alignItems: 'center', flexDirection: 'row', gap: space.xs },
    square: { height: 10, width: 10 },
    text: { color: colors.whiteDM1, fontFamily: Fonts.medium, fontSize: textSize.small },
  });
