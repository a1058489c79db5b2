import type { QuestionAnswer } from '@/api/records';

/** An option under its letter. */
export type Option = { letter: string; text: string; isRight: boolean };

/** The letters follow the order in which the server sends the options. */
export const toOptions = (answers: readonly QuestionAnswer[]): Option[] =>
  answers.map(({ anstext, anscheck }, place) => ({
    letter: String.fromCharCode('A'.charCodeAt(0) + place),
    text: anstext.trim(),
    isRight: anscheck === 1,
  }));

const mark = (letter: string, isRight: boolean) =>
  isRight ? `[[CORRECT]]${letter}[[/CORRECT]]` : `[[WRONG]]${letter}[[/WRONG]]`;

/** One right option of several: a point for it, none for any other. */
export function markSingleChoice(options: readonly Option[], chosen: string) {
  const right = options.find(({ isRight }) => isRight)?.letter ?? '';
  const points = chosen === right ? 1 : 0;
  return {
    answer: mark(right, true),
    user_answer: mark(chosen, points === 1),
    score: `${points}/1`,
  };
}
