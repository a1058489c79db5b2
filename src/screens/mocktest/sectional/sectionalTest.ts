import type { MockTestInfo, SectionName } from '@/api/records/mocktest';
import { Const } from '@/common/constants';
import type { SectionWiseMTIndex } from '@/store/sectionalMocktest';

import { type Tasks, toTasks } from '../run/testTasks';

const rows = {
  ...Const.mockTestSpeaking,
  ...Const.sectionalMockTestWriting,
  ...Const.mockTestReading,
  ...Const.mockTestListening,
};

/** The server keeps all tasks of a test, of whatever section, under the number of the test's own one. */
const parts = { speaking: 1, writing: 2, reading: 3, listening: 4 } as const;

export const partOf = (test: SectionName) => `part-${parts[test]}`;
export const tasksOf = (info: MockTestInfo, test: SectionName): Tasks =>
  toTasks(info, [info[`sequence_part_${parts[test]}`]], rows);

/** What a test has of each section, in this order: their tasks count for its score, too. */
const sectionsOf: Record<SectionName, readonly SectionName[]> = {
  speaking: ['speaking'],
  writing: ['writing', 'reading', 'listening'],
  reading: ['speaking', 'writing', 'reading', 'listening'],
  listening: ['speaking', 'listening'],
};

/** "Sec#2" is the second one of a test. */
export function sectionLabel(test: SectionName, section: SectionName): string {
  const place = sectionsOf[test].indexOf(section);
  return place < 0 ? '' : `Sec#${place + 1}`;
}

/** Seconds; none for a section that the test should not have. */
export function budgetOf(
  { mock_test_timing: timing }: MockTestInfo,
  test: SectionName,
  section: SectionName,
): number {
  const budget = test === 'speaking' ? 'bulk' : `${section}Time`;
  return (sectionsOf[test].includes(section) && timing[budget]) || 0;
}

/** Where each section after the first one begins. */
export function sectionStarts(tasks: Tasks): SectionWiseMTIndex {
  const starts: SectionWiseMTIndex = {};
  let current: SectionName | undefined;
  tasks.forEach((task, place) => {
    if (!task?.category || task.category === current) return;
    if (current) starts[task.category] = place;
    current = task.category;
  });
  return starts;
}

/** The first of these starts after a task; none in the last section. */
export function nextSection(starts: SectionWiseMTIndex, index: number): number | undefined {
  const later = Object.values(starts).filter((place) => place > index);
  return later.length ? Math.min(...later) : undefined;
}
