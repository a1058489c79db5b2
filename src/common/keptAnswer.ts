import { anything, dictionary, number, optional, type Read, record, text } from './read';

/** An answer of a mock test that the back-end may lack, as the phone remembers it. */
export const keptAnswer = record({
  student: number,
  /** The student's try at the test. */
  attempt: number,
  /** "full", or the section of a sectional test: a new test ends the unfinished ones of its own sort. */
  test: text,
  path: text,
  fields: dictionary(anything),
  /** Where its recording lies among the app's files: the whole address changes with each installation. */
  recording: optional(text),
});
export type KeptAnswer = Read<typeof keptAnswer>;
