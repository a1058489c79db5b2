import type { SectionIndex } from '@/common/taskTypes';

type Look = {
  dataPointsShape: 'circular' | 'rectangular';
  dataPointsWidth: number;
  dataPointsHeight: number;
  dataPointsRadius: number;
  /** Lengths of dash and gap. */
  strokeDashArray?: [number, number];
};

const look = (
  dataPointsShape: Look['dataPointsShape'],
  size: number,
  strokeDashArray?: Look['strokeDashArray'],
): Look => ({
  dataPointsShape,
  dataPointsWidth: size,
  dataPointsHeight: size,
  dataPointsRadius: size / 2,
  strokeDashArray,
});

/** The lines can be told apart without their colours. Where points meet, the first ones show around the last. */
export const lineLooks: Record<SectionIndex, Look> = {
  0: look('circular', 12),
  1: look('rectangular', 9, [8, 4]),
  2: look('circular', 8, [2, 4]),
  3: look('rectangular', 5),
};
