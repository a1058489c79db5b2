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

const speaking = (countDown: number, recordCountDown: number, recordLimit: number): Timing => ({
  countDown,
  recordCountDown,
  recordLimit,
});
const writing = (seconds: number) => speaking(seconds, 0, seconds);
const listening = (countDown: number): Timing => ({ countDown });

const timings: Partial<Record<TaskCode, Timing>> = {
  q_speaking_read_aloud: speaking(35, 35, 35),
  q_speaking_repeat_sentence: speaking(2, 0, 15),
  q_speaking_describe_image: speaking(25, 25, 40),
  q_speaking_retell: speaking(4, 7, 40),
  q_speaking_respond_to_situation: speaking(10, 20, 40),
  q_speaking_asq: speaking(2, 2, 7),
  q_writing_summarize: writing(600),
  q_writing_essay: writing(1200),
  q_writing_summarize_pte_core: writing(600),
  q_writing_email: writing(540),
  q_listening_summarize: listening(600),
  q_listening_summarize_pte_core: listening(480),
  q_listening_mcma: listening(3600),
  q_listening_fill_blank: listening(3600),
  q_listening_hc_summary: listening(3600),
  q_listening_mcsa: listening(3600),
  q_listening_missing_word: listening(3600),
  q_listening_highlight_words: listening(3600),
  q_listening_write_dictation: listening(600),
};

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
    ({ type, nameKey }): MockTask => ({
      type,
      category,
      ...timings[type],
      ...more[type],
      get textName() {
        return text(nameKey);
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
  writingCompData: [
    'q_writing_summarize',
    'q_writing_essay',
    'q_listening_summarize',
  ] as readonly string[],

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
