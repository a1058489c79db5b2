import type { MockTestInfo } from '@/api/records/mocktest';
import { questionDetail } from '@/api/records/question';
import { Const } from '@/common/constants';
import type { MockTask } from '@/common/mockTasks';
import { optional } from '@/common/read';

import type { MockQuestionData } from '../mockTask';

type Sequence = MockTestInfo['sequence_part_1'];

/** The questions of a part in their places. A place is empty when nobody can show its question. */
export type Tasks = readonly (MockQuestionData | undefined)[];

/** While one of these is on screen, the time of the part stands still. */
export const hasOwnClock = (task?: MockQuestionData) =>
  Const.writingCompData.includes(task?.type ?? '');

const readQuestion = optional(questionDetail);

/** The task types of these sequences, in the order of the test. Times stand among them. */
const typesOf = (sequences: readonly Sequence[]) =>
  [...new Set(sequences.flatMap((sequence) => Object.keys(sequence)))].filter(
    (type) => !type.includes('time'),
  );

/** An empty list says that there are no questions of a type; a missing one says nothing. */
export const lacksLists = ({ question_list }: MockTestInfo, sequences: readonly Sequence[]) =>
  typesOf(sequences).some((type) => question_list[type] === undefined);

/** All questions of these sequences; `rows` says how long a task of each type takes. */
export function toTasks(
  { question_list }: MockTestInfo,
  sequences: readonly Sequence[],
  rows: Readonly<Record<string, MockTask | undefined>>,
): Tasks {
  return typesOf(sequences).flatMap((type) =>
    (question_list[type] ?? []).flat().map((content) => {
      const [question, row] = [readQuestion(content), rows[type]];
      return question && row && { ...question, ...row };
    }),
  );
}

/** The first place from here on that can be shown; none when the part is over. */
export function placeFrom(tasks: Tasks, from: number): number | undefined {
  const place = tasks.findIndex((task, i) => i >= from && task !== undefined);
  return place < 0 ? undefined : place;
}

/** Where to go on: places are saved counting from 1, and 0 stands for none. */
export function savedPlace(tasks: Tasks, saved = 0): number | undefined {
  const place = Math.min(Math.trunc(saved), tasks.length) - 1;
  return placeFrom(tasks, Math.max(0, place));
}
