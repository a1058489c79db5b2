import type { QuestionAnswer } from '@/api/records/question';

import { letterAt } from './choices';
import { type Marked, toMarked } from './marked';
import { readAnswerMarkup } from './markup';

/** A paragraph to put in order. Its place in the right order counts from 1. */
export type Movable = { letter: string; text: string; place: number };

export const toMovables = (answers: readonly QuestionAnswer[]): Movable[] =>
  answers.map(({ anstext, anscheck }, at) => ({
    letter: letterAt(at),
    text: anstext.trim(),
    place: anscheck,
  }));

/** They stand as they came. */
export const isUntouched = (paragraphs: readonly Movable[]): boolean =>
  paragraphs.every(({ letter }, at) => letter === letterAt(at));

export const inRightOrder = (paragraphs: readonly Movable[]): Movable[] =>
  paragraphs.toSorted((a, b) => a.place - b.place);

/** The letters of an order that was marked. */
export const readOrder = (markup?: string): string[] =>
  readAnswerMarkup(markup).flatMap(({ text, mark }) => (mark ? text : []));

const toPairs = (letters: readonly string[]) =>
  letters.slice(1).map((letter, before) => `${letters[before]}${letter}`);

/** For each two neighbours in a student's order, whether they are neighbours in the right one, too. */
export function judgePairs(right: readonly string[], given: readonly string[]): boolean[] {
  const rightPairs = toPairs(right);
  return toPairs(given).map((pair) => rightPairs.includes(pair));
}

/** A point for each right pair, wherever it stands; the paragraphs themselves are marked by their place. */
export function markOrder(paragraphs: readonly Movable[]): Marked {
  const right = inRightOrder(paragraphs).map(({ letter }) => letter);
  const given = paragraphs.map(({ letter }) => letter);
  const pairs = judgePairs(right, given);
  return toMarked(
    right,
    paragraphs.map(({ letter, place }, at) => ({ text: letter, isRight: place === at + 1 })),
    { got: pairs.filter(Boolean).length, total: pairs.length },
  );
}
