import type { SectionName } from '@/api/records/mocktest';
import { text } from '@/localisation';

import { Images } from './images';
import type { Colors } from './palette';
import {
  questionTypes,
  type SectionIndex,
  sections,
  type TaskCode,
  type TaskType,
} from './taskTypes';

/** Seconds that a task gives in a mock test. */
type Timing = {
  /** The longest answer. */
  recordLimit?: number;
  /** Speaking: the count before the question's sound. Elsewhere the task's own clock. */
  countDown?: number;
  /** The count before the recording starts. */
  recordCountDown?: number;
};

export type MockTask = Timing & {
  type: TaskCode;
  category: SectionName;
  readonly textName: string;
  imageFile?: number;
};

/** The exam's seconds under the names of the runners. Listening without a limit may take an hour. */
function timingOf({ activeIndex, seconds }: TaskType): Timing {
  const { begin, think = begin, answer } = seconds ?? {};
  switch (activeIndex) {
    case 0:
      return { countDown: begin, recordCountDown: think, recordLimit: answer };
    case 1:
      return { countDown: answer, recordCountDown: 0, recordLimit: answer };
    case 2:
      return {};
    case 3:
      return { countDown: answer ?? 3600 };
  }
}

type Table<Row> = Readonly<Record<string, Row | undefined>>;

/** A table of task types; a key that it lacks gives no row. */
const tableOf = <Row>(
  types: readonly TaskType[],
  keyOf: (type: TaskType) => string,
  toRow: (type: TaskType) => Row,
): Table<Row> => Object.fromEntries(types.map((type) => [keyOf(type), toRow(type)]));

const tasksOf = (
  section: SectionIndex,
  category: SectionName = sections[section].category,
  more: Partial<Record<TaskCode, Partial<MockTask>>> = {},
) =>
  tableOf(
    questionTypes.filter((type) => type.activeIndex === section),
    ({ type }) => type,
    (row): MockTask => ({
      type: row.type,
      category,
      ...timingOf(row),
      ...more[row.type],
      get textName() {
        return text(row.nameKey);
      },
    }),
  );

/** In a section test, writing is a section of its own. */
const sectionalMockTestWriting = tasksOf(1);

/** In a full test, writing belongs to the first part, with speaking. */
const mockTestWriting = tasksOf(1, 'speaking', {
  q_writing_email: { imageFile: Images.writeEmail },
});

const nameAndColor = ({ nameKey, activeIndex }: TaskType, colors: Colors) => ({
  name: text(nameKey),
  index: activeIndex,
  color: colors[sections[activeIndex].colorKey],
});

/** How the analytics of mock tests name a type. */
const stemOf = ({ score_sub_category }: TaskType) => score_sub_category.replaceAll('-', '_');

export const mockTasks = {
  mockTestSpeaking: tasksOf(0),
  mockTestWriting,
  sectionalMockTestWriting,
  mockTestReading: tasksOf(2),
  mockTestListening: tasksOf(3),

  /** While one of these is on screen its own clock counts, not that of the part. */
  writingCompData: questionTypes
    .filter(({ hasOwnClock }) => hasOwnClock)
    .map(({ type }): string => type),

  totalScoreForEachModuleInCYO: tableOf(
    questionTypes,
    ({ type }) => type,
    ({ nameKey, activeIndex }) => ({
      index: activeIndex,
      get name() {
        return text(nameKey);
      },
    }),
  ),

  /** By the keys of the scores in the analytics of a mock test. */
  mtAndSMTSectionNameAndColor: (colors: Colors) =>
    tableOf(
      questionTypes,
      (type) => `${stemOf(type)}_score`,
      (type) => nameAndColor(type, colors),
    ),

  /** By the keys of the times taken; `fillKey` is the key of the count that belongs to one. */
  mtAndSMTSectionFillTime: (colors: Colors) =>
    tableOf(
      questionTypes,
      (type) => `${stemOf(type)}_time_format`,
      (type) => ({ ...nameAndColor(type, colors), fillKey: `${stemOf(type)}_fill` }),
    ),
};
