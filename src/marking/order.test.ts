import { showMarked } from '@/testing/marked';

import { judgePairs, markOrder, readOrder, toMovables } from './order';

/** The right order is B, D, A, C. */
const paragraphs = toMovables([3, 1, 4, 2].map((anscheck) => ({ anstext: '', anscheck })));

test.each([
  ['ABCD', '-A -B -C -D', '0/3'],
  ['BDAC', '+B +D +A +C', '3/3'],
  ['BDCA', '+B +D -C -A', '1/3'],
  ['CBDA', '-C -B -D -A', '2/3'], // pairs count though nothing stands at its place
  ['C', '-C', '0/0'],
  ['', '', '0/0'],
])('the order %s', (letters, given, points) => {
  const moved = [...letters].flatMap((letter) => paragraphs.filter((one) => one.letter === letter));
  expect(showMarked(markOrder(moved)).slice(1)).toEqual([given, points]);
});

test('pairs are right wherever they stand, but not turned round', () => {
  const given =
    '[[WRONG]]B[[/WRONG]] [[WRONG]]A[[/WRONG]][[CORRECT]]C[[/CORRECT]][[CORRECT]]D[[/CORRECT]]';
  expect(judgePairs([...'ABCD'], readOrder(given))).toEqual([false, false, true]);
});
