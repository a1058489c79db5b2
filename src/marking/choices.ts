import type { QuestionAnswer } from '@/api/records/question';

import { countLessMistakes, countRight, type Marked, toMarked } from './marked';

/** An option under its letter. */
export type Option = { letter: string; text: string; isRight: boolean };

/** The letters follow the order in which the server sends the options. */
export const letterAt = (place: number): string => String.fromCharCode('A'.charCodeAt(0) + place);

export const toOptions = (answers: readonly QuestionAnswer[]): Option[] =>
  answers.map(({ anstext, anscheck }, place) => ({
    letter: letterAt(place),
    text: anstext.trim(),
    isRight: anscheck === 1,
  }));

/** One right option of several: a point for it, none for any other or for no choice. */
export function markSingleChoice(options: readonly Option[], chosen = ''): Marked {
  const right = options.find(({ isRight }) => isRight)?.letter ?? '-';
  const given = [{ text: chosen || '-', isRight: chosen === right }];
  return toMarked([right], given, { got: countRight(given), total: 1 });
}

/** Several right options: a point for each, one off for each wrong one. The order of choosing doesn't matter. */
export function markChoices(options: readonly Option[], chosen: readonly string[]): Marked {
  const right = options.filter(({ isRight }) => isRight).map(({ letter }) => letter);
  const given = options
    .filter(({ letter }) => chosen.includes(letter))
    .map(({ letter, isRight }) => ({ text: letter, isRight }));
  return toMarked(right, given, { got: countLessMistakes(given), total: right.length });
}
