import { judgeShortAnswer, readRating, toExamPoints } from './spokenScore';

test.each([
  [6, 23, 23],
  [18, 23, 70],
  [23, 23, 90],
  [1, 12, 8],
  [5, 12, 38],
  [45, 100, 41],
  [NaN, 100, 0],
])('%d of %d are %d of 90', (points, outOf, shown) => {
  expect(toExamPoints(points, outOf)).toBe(shown);
});

test.each([
  ['62 out of 90', { got: 62, total: 90 }],
  [' 4 out of  5', { got: 4, total: 5 }],
  ['4', { got: 4, total: 0 }],
  ['fair', { got: 0, total: 0 }],
  ['', { got: 0, total: 5 }],
  [undefined, { got: 0, total: 5 }],
])('"%s" reads as %j', (rating, read) => {
  expect(readRating(rating)).toEqual(read);
});

test.each([
  ['Yes', '4 out of 5', '5 out of 5', { speaking: 1, listening: 1 }],
  ['Yes', '4 out of 5', '0 out of 5', { speaking: 0, listening: 1 }],
  ['Yes', undefined, '5 out of 5', { speaking: 0, listening: 1 }],
  ['No', '4 out of 5', '5 out of 5', { speaking: 0, listening: 0 }],
])('a short answer judged %s, %s and %s', (content, fluency, pronunciation, points) => {
  expect(judgeShortAnswer(content, fluency, pronunciation)).toEqual(points);
});
