import { showMarked } from '@/testing/marked';

import { markIncorrectWords } from './incorrectWords';
import { readCorrectedText } from './questionText';

const text = readCorrectedText(
  '<p>The quick house, <strong>fox</strong> saw the the <strong>old</strong></p>' +
    "<p>cat. It didn't <strong>doesn't</strong> run.</p>",
);
const right = '+house +the +didnt';

/** The words with these numbers; corrections between them have none. */
test.each([
  ['in any order', [8, 2], '+house +didnt', '2/3'],
  ['one of two equal words', [4], '-the', '0/3'],
  ['the other one', [5], '+the', '1/3'],
  [
    'a word behind a correction, and the last one',
    [3, 9, 2, 5, 8],
    '+house -saw +the +didnt -run',
    '1/3',
  ],
  ['wrong words only', [0, 1], '-The -quick', '0/3'],
  ['nothing', [], '', '0/3'],
])('%s', (_, chosen, given, points) => {
  expect(showMarked(markIncorrectWords(text, chosen))).toEqual([right, given, points]);
});

test('a text without wrong words', () => {
  const words = readCorrectedText('<p>All is well</p>');
  expect(showMarked(markIncorrectWords(words, [0, 1]))).toEqual(['', '-All -is', '0/0']);
});
