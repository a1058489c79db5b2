import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';

import { Circle, Column, copies, Row, Shape, Shimmer } from './pieces';

const Disc = ({ size }: { size: number }) => (
  <Shimmer style={{ alignItems: 'center' }}>
    <Circle size={size} />
  </Shimmer>
);
const Block = ({ height }: { height: number }) => (
  <Shimmer>
    <Shape height={height} corner={radius.m} />
  </Shimmer>
);

export const MTAndSMTSkeleton = () => <Disc size={200} />;
export const AnalyticsPieChartSkeleton = () => <Disc size={220} />;
export const AnalyticsPieMainModuleSkeleton = () => <Block height={80} />;
export const AnalyticsPieMainEachSubSkeleton = () => <Block height={300} />;

/** The legend of section names. */
export const AllModuleNameAndDots = () => (
  <Shimmer>
    <Shape width={220} height={20} />
  </Shimmer>
);
/** The menu for the range of days. */
export const DaySkeleton = () => (
  <Shimmer style={{ alignItems: 'flex-end' }}>
    <Shape width={80} height={20} />
  </Shimmer>
);

/** Parts under each other, with a gap below each. */
const panel =
  (...parts: ComponentType[]) =>
  () => (
    <View style={layout.separated}>
      {parts.map((Part, position) => (
        <Part key={position} />
      ))}
    </View>
  );

export const PerformanceGraphSkeleton = panel(
  DaySkeleton,
  ...Array<ComponentType>(4).fill(AnalyticsPieMainModuleSkeleton),
  ...Array<ComponentType>(4).fill(AnalyticsPieMainEachSubSkeleton),
);
/** As high as a chart of lines with its legend. */
const LinesSkeleton = () => <Block height={274} />;
export const StudyPlanAnalyticsSkeleton = panel(DaySkeleton, LinesSkeleton);
export const TotalQuestionPracticeInOneDaySkeleton = panel(
  AllModuleNameAndDots,
  AnalyticsPieMainEachSubSkeleton,
);
export const TimeSpentOnEachModuleSkeleton = panel(DaySkeleton, AllSubModuleNameDotSkeleton);

/** Shapes only, for use inside a shimmer. */
export const ModuleNameDotSkeleton = () => (
  <Row apart style={{ marginBottom: 10 }}>
    <Shape width={80} height={14} />
    <Shape width={210} height={14} />
  </Row>
);
/** Shapes only, for use inside a shimmer. */
export function ModuleSkeleton() {
  const { box } = useStyles(myStyles);
  return (
    <Row apart style={{ marginTop: 10 }}>
      <Shape width={150} height={80} corner={radius.m} style={box} />
      <Shape width={150} height={80} corner={radius.m} style={box} />
    </Row>
  );
}

/** The time spent on each task type. */
export function AllSubModuleNameDotSkeleton() {
  const styles = useStyles(myStyles);
  return (
    <Shimmer style={styles.allModuleNameDot}>
      <Shape height={50} corner={0} />
      <Column style={styles.allModuleNameDotSubContainer}>
        <View>{copies(20, ModuleNameDotSkeleton)}</View>
        <Shape width={120} height={20} style={{ alignSelf: 'center' }} />
        <View>{copies(2, ModuleSkeleton)}</View>
      </Column>
    </Shimmer>
  );
}

const layout = StyleSheet.create({ separated: { gap: 10, paddingBottom: 10 } });

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    box: { backgroundColor: colors.modalOverlay },
    allModuleNameDot: { borderRadius: radius.l, overflow: 'hidden' },
    allModuleNameDotSubContainer: {
      borderBottomLeftRadius: radius.l,
      borderBottomRightRadius: radius.l,
      borderColor: colors.modalOverlay,
      borderTopWidth: 0,
      borderWidth: StyleSheet.hairlineWidth,
      padding: space.l,
    },
  });
