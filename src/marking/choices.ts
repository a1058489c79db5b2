import type { QuestionAnswer } from '@/api/records';

import { type Marked, writeAnswerMarkup } from './markup';

/** An option under its letter. */
export type Option = { letter: string; text: string; isRight: boolean };

/** The letters follow the order in which the server sends the options. */
export const toOptions = (answers: readonly QuestionAnswer[]): Option[] =>
  answers.map(({ anstext, anscheck }, place) => ({
    letter: String.fromCharCode('A'.charCodeAt(0) + place),
    text: anstext.trim(),
    isRight: anscheck === 1,
  }));

/** One right option of several: a point for it, none for any other. */
export function markSingleChoice(options: readonly Option[], chosen: string): Marked {
  const right = options.find(({ isRight }) => isRight)?.letter ?? '';
  const isRight = chosen === right;
  return {
    answer: writeAnswerMarkup([{ text: right, mark: 'correct' }]),
    user_answer: writeAnswerMarkup([{ text: chosen, mark: isRight ? 'correct' : 'wrong' }]),
    points: { got: isRight ? 1 : 0, total: 1 },
  };
}
