import { getCount } from './wordCount';

test('words of an answer', () => {
  const answers = [
    '',
    ' \n ',
    'one',
    ' one two ',
    'one   two',
    'one\ntwo',
    'one - two',
    'one\u00a0two',
  ];
  expect(answers.map(getCount)).toEqual([0, 0, 1, 2, 2, 2, 3, 2]);
});
