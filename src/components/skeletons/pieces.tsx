import { type ReactNode, useEffect } from 'react';
import {
  Animated,
  type DimensionValue,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';

/* What the loading placeholders are made of: frames, and grey shapes that breathe together. */

// One clock for them all: lists show twenty placeholders at once.
const clock = new Animated.Value(0);
const breath = clock.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.45, 1] });
let breathing = 0;

function breathe() {
  breathing += 1;
  if (breathing === 1) {
    clock.setValue(0); // a loop begins each round where it was started
    Animated.loop(
      Animated.timing(clock, {
        duration: 1600,
        easing: Easing.linear,
        toValue: 1,
        useNativeDriver: Platform.OS !== 'web',
      }),
    ).start();
  }
  return () => {
    breathing -= 1;
    if (breathing === 0) clock.stopAnimation();
  };
}

type Box = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Holds shapes, which fade in and out unless the student has asked for less motion. */
export function Shimmer({ style, children }: Box) {
  const isStill = useReducedMotion();
  useEffect(() => (isStill ? undefined : breathe()), [isStill]);
  return (
    <Animated.View style={[style, { opacity: isStill ? 1 : breath }]}>{children}</Animated.View>
  );
}

type ShapeProps = {
  width?: DimensionValue;
  height: number;
  corner?: number;
  style?: StyleProp<ViewStyle>;
};

/** A grey shape; without a width it spans its column. */
export function Shape({ width, height, corner = 4, style }: ShapeProps) {
  const styles = useStyles(myStyles);
  return <View style={[styles.shape, { borderRadius: corner, height, width }, style]} />;
}

export const Circle = ({ size }: { size: number }) => (
  <Shape width={size} height={size} corner={size / 2} style={{ flexShrink: 0 }} />
);

/** Its children side by side; `apart` pushes them to both ends. */
export const Row = ({ apart = false, style, children }: Box & { apart?: boolean }) => (
  <View style={[layout.row, apart && layout.apart, style]}>{children}</View>
);

export const Column = ({ style, children }: Box) => (
  <View style={[layout.column, style]}>{children}</View>
);

/** The outline of a card or bar, with its shapes inside. */
export function Frame({ look, children }: { look: FrameLook; children: ReactNode }) {
  return (
    <View style={useStyles(myStyles)[look]}>
      <Shimmer>{children}</Shimmer>
    </View>
  );
}

export const copies = (count: number, of: () => ReactNode) =>
  Array.from({ length: count }, (_, position) => <View key={position}>{of()}</View>);

type ItemShape = {
  frame: FrameLook;
  /** Size of the circle, or square, that leads. */
  lead: number;
  isSquare?: boolean;
  /** Widths of the lines under each other; a list of widths stands side by side. */
  lines: (number | number[])[];
  /** Widths of the pills under the lines. */
  pills?: number[];
  /** Boxes at the right end: side of a square, or width and height. */
  ends?: (number | [width: number, height: number])[];
};

/** Most rows of the app are alike: a picture, some lines, and buttons at the right end. */
export const item =
  ({ frame, lead, isSquare = false, lines, pills = [], ends = [] }: ItemShape) =>
  () => (
    <Frame look={frame}>
      <Row>
        {isSquare ? <Shape width={lead} height={lead} /> : <Circle size={lead} />}
        <Column style={layout.fill}>
          {lines.map((line, position) => (
            <Row key={position}>
              {[line].flat().map((width, place) => (
                <Shape key={place} width={width} height={14} />
              ))}
            </Row>
          ))}
          {pills.length > 0 && (
            <Row>
              {pills.map((width, place) => (
                <Shape key={place} width={width} height={18} corner={radius.round} />
              ))}
            </Row>
          )}
        </Column>
        {ends.map((end, position) => {
          const [width, height] = typeof end === 'number' ? [end, end] : end;
          return <Shape key={position} width={width} height={height} />;
        })}
      </Row>
    </Frame>
  );

const layout = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: space.m },
  apart: { justifyContent: 'space-between' },
  column: { gap: space.s },
  fill: { flex: 1 },
});

type FrameLook = Exclude<keyof ReturnType<typeof myStyles>, 'shape'>;

export const myStyles = (colors: Colors) => {
  const card: ViewStyle = {
    borderColor: colors.grayShade99,
    borderRadius: radius.s,
    borderWidth: StyleSheet.hairlineWidth,
    marginBottom: space.s,
    padding: space.m,
  };
  const centred: ViewStyle = { alignSelf: 'center', width: '95%' };
  const round: ViewStyle = { borderRadius: radius.m };
  return StyleSheet.create({
    shape: { backgroundColor: colors.grayShade62, flexShrink: 1, maxWidth: '100%' },
    questionList: card,
    sectionScreen: { ...card, ...centred },
    template: { ...card, ...round },
    mockView: { ...card, ...centred, ...round },
    sectionHeader: { ...card, ...round, height: 220, justifyContent: 'center' },
    forumSkeleton: { ...card, borderColor: colors.grayShade67DM1 },
    subComment: { ...centred, paddingVertical: space.s },
    announcementList: { ...card, borderColor: colors.modalOverlay, borderWidth: 1 },
    studyPlanPanel: {
      ...round,
      backgroundColor: colors.modalOverlay,
      marginBottom: space.s,
      padding: space.m,
    },
    sectionMainHeader: {
      backgroundColor: colors.whiteDM1,
      height: 62,
      justifyContent: 'center',
      paddingHorizontal: space.l,
    },
    paginationItem: {
      backgroundColor: colors.whiteDM2,
      borderColor: colors.grayShade99,
      borderTopWidth: StyleSheet.hairlineWidth,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
  });
};
