import { count, flag, number, type Reader, record, text, withDefault } from '@/common/read';
import { type SectionIndex, type TaskCode, taskTable } from '@/common/taskTable';

import type { QuestionListItem } from './question';

/** A task type of a pattern. */
export type CyoTask = {
  type: TaskCode;
  sectionIndex: SectionIndex;
  questions: number;
  isHide: boolean;
};

/** By this students put tests of their own together: the task types, and how many questions of each. */
export type CyoPattern = { id: number; cyo_name: string; tasks: CyoTask[] };

/** The task types of a section, written out as JSON. What stands beside them, such as a time, is none. */
const sequence: Reader<TaskCode[]> = (value) => {
  const parsed: unknown = JSON.parse(text(value));
  const named = new Set(Object.keys(parsed ?? {}));
  return taskTable.map(({ type }) => type).filter((type) => named.has(type));
};

const givenPattern = record({
  id: number,
  cyo_name: withDefault(text, ''),
  sequence_part_1: sequence,
  sequence_part_2: sequence,
  sequence_part_3: sequence,
  sequence_part_4: sequence,
});
const share = withDefault(record({ questions: count, isHide: flag }), {
  questions: 0,
  isHide: false,
});

/** Its types keep the order in which the server counts their questions. */
export const cyoPattern: Reader<CyoPattern> = (value) => {
  const { id, cyo_name, ...given } = givenPattern(value);
  const counts = new Map<string, unknown>(Object.entries(given));
  const tasksOf = (sectionIndex: SectionIndex, types: TaskCode[]) =>
    types.map((type): [string, CyoTask] => [
      type,
      { ...share(counts.get(type)), type, sectionIndex },
    ]);
  const tasks = new Map([
    ...tasksOf(0, given.sequence_part_1),
    ...tasksOf(1, given.sequence_part_2),
    ...tasksOf(2, given.sequence_part_3),
    ...tasksOf(3, given.sequence_part_4),
  ]);
  const order = new Set([...counts.keys(), ...tasks.keys()]);
  return { id, cyo_name, tasks: [...order].flatMap((type) => tasks.get(type) ?? []) };
};

/** The server picks the questions of a task type among these. */
export type CyoAutoFilter = {
  questionFilterType: 'auto';
  /** 0 all, 2 predictions, 3 new ones. */
  filterType1: 0 | 2 | 3;
} & (
  | { /** 1 practised, 0 not. */ practice: 0 | 1; bookmark?: undefined; bookmark_level?: undefined }
  | { practice?: undefined; bookmark: 4; /** One colour, from 1. */ bookmark_level?: number }
);

/** The student has picked the questions. */
export type CyoManualFilter = {
  questionFilterType: 'manual';
  /** Joined by commas. */
  questionIds: string;
  /** To show them again; they are not sent. */
  questions: QuestionListItem[];
};

/** How a task type of a student's own test gets its questions. */
export type CyoQuestionFilter = CyoAutoFilter | CyoManualFilter;
