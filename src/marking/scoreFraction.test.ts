import { readScoreFraction, writeHalfScoreFraction } from './scoreFraction';

test('points of possible points', () => {
  const cases: Record<string, [number, number, number]> = {
    '3/5': [3, 5, 0.6],
    '0/4': [0, 4, 0],
    '4/4': [4, 4, 1],
    '3/': [3, 0, 0],
    '/5': [0, 5, 0],
    'NaN/undefined': [0, 0, 0],
    '7/5': [7, 5, 1],
    '-1/5': [-1, 5, 0],
  };
  for (const [fraction, [got, total, share]] of Object.entries(cases))
    expect(readScoreFraction(fraction)).toEqual({ got, total, share });
  expect([undefined, '', '18'].map(readScoreFraction)).toEqual([undefined, undefined, undefined]);
  const halves = [
    { got: 3, total: 5 },
    { got: 0, total: 4 },
  ].map(writeHalfScoreFraction);
  expect(halves).toEqual(['2/3', '0/2']);
});
