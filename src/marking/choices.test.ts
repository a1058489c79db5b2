import { markSingleChoice, toOptions } from './choices';

const options = toOptions([
  { anstext: ' the first ', anscheck: 0 },
  { anstext: 'the second', anscheck: 1 },
  { anstext: 'the third', anscheck: 1 }, // a slip of the author: only the first right one counts
]);

test.each([
  ['B', '[[CORRECT]]B[[/CORRECT]]', 1],
  ['A', '[[WRONG]]A[[/WRONG]]', 0],
  ['C', '[[WRONG]]C[[/WRONG]]', 0],
])('choosing %s', (chosen, user_answer, got) => {
  const answer = '[[CORRECT]]B[[/CORRECT]]';
  expect(markSingleChoice(options, chosen)).toEqual({
    answer,
    user_answer,
    points: { got, total: 1 },
  });
});
