import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Rect } from 'react-native-svg';

import { Fonts } from '@/common/fonts';
import { sectionColor } from '@/common/palette';
import { type SectionIndex, sectionIndexes, sections } from '@/common/taskTypes';
import { space, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';

import { lineLooks } from './lineLooks';

type Props = {
  /** The chart has lines, of which a piece is shown. */
  isLine?: boolean;
  /** What a screen reader says of a section, since it can't see the chart. */
  figuresOf(index: SectionIndex): string[];
};

/** Which colour is which section. */
export function ModuleDotsWithName({ isLine = false, figuresOf }: Props) {
  const t = useText();
  return (
    <View style={styles.legend}>
      {sectionIndexes.map((index) => {
        const name = t(sections[index].nameKey);
        return (
          <View
            key={index}
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${name}: ${figuresOf(index).join(', ') || 0}`}
            style={styles.section}
          >
            <View aria-hidden>{isLine ? <Piece of={index} /> : <Dot of={index} />}</View>
            <Text style={styles.name}>{name}</Text>
          </View>
        );
      })}
    </View>
  );
}

function Dot({ of }: { of: SectionIndex }) {
  const backgroundColor = sectionColor(useTheme(), of);
  return <View style={[styles.dot, { backgroundColor }]} />;
}

function Piece({ of }: { of: SectionIndex }) {
  const color = sectionColor(useTheme(), of);
  const { strokeDashArray, dataPointsShape, dataPointsWidth: size } = lineLooks[of];
  return (
    <Svg width={20} height={12}>
      <Line
        x2={20}
        y1={6}
        y2={6}
        stroke={color}
        strokeWidth={2}
        strokeDasharray={strokeDashArray}
      />
      {dataPointsShape === 'circular' ? (
        <Circle cx={10} cy={6} r={size / 2} fill={color} />
      ) : (
        <Rect x={10 - size / 2} y={6 - size / 2} width={size} height={size} fill={color} />
      )}
    </Svg>
  );
}

const DOT = 8;

const styles = StyleSheet.create({
  legend: { columnGap: space.s, flexDirection: 'row', flexWrap: 'wrap', rowGap: space.xs },
  section: { alignItems: 'center', flexDirection: 'row', gap: space.xs },
  dot: { borderRadius: DOT, height: DOT, width: DOT },
  name: { fontFamily: Fonts.medium, fontSize: 10 },
});
