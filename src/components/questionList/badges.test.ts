import { text } from '@/localisation';

import { badgesOf } from './badges';

const plain = { isNewQuestion: false, is_prediction: 0, isPracticed: 0, practiceCount: 0 };

test.each([
  [plain, []],
  [{ isNewQuestion: true, is_prediction: 1 }, ['New', 'Prediction']],
  [{ isPracticed: 1, practiceCount: 12 }, ['Practiced  (12)']],
  [{ isPracticed: 1 }, ['Practiced ']],
  [{ is_prediction: 2, practiceCount: 3 }, []],
])('%o has the badges %j', (marks, expected) => {
  expect(badgesOf({ ...plain, ...marks }, text).map(({ label }) => label)).toEqual(expected);
});
