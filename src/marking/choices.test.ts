import { showMarked } from '@/testing/marked';

import { markChoices, markSingleChoice, toOptions } from './choices';

const fiveOptions = (...right: number[]) =>
  toOptions(
    [0, 1, 2, 3, 4].map((place) => ({
      anstext: ` option ${place} `,
      anscheck: right.includes(place) ? 1 : 0,
    })),
  );

test.each([
  ['B', '+B', '1/1'],
  ['A', '-A', '0/1'],
  ['C', '-C', '0/1'], // right, too, by a slip of the author: only the first right one counts
  [undefined, '--', '0/1'],
])('choosing %s as the only one', (chosen, given, points) => {
  expect(showMarked(markSingleChoice(fiveOptions(1, 2), chosen))).toEqual(['+B', given, points]);
});

test.each([
  [['D', 'B'], '+B +D', '2/2'],
  [['B'], '+B', '1/2'],
  [['D', 'A'], '-A +D', '0/2'],
  [['D', 'B', 'A'], '-A +B +D', '1/2'],
  [['A', 'C', 'E'], '-A -C -E', '0/2'],
  [[], '', '0/2'],
])('choosing %j of several', (chosen, given, points) => {
  expect(showMarked(markChoices(fiveOptions(1, 3), chosen))).toEqual(['+B +D', given, points]);
});
