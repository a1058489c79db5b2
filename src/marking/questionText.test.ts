import {
  type Paragraph,
  readBlankText,
  readCorrectedText,
  readDropDownText,
  tagsToLines,
  toParagraphs,
  toPassage,
  withoutTags,
} from './questionText';

test('texts without words to fill', () => {
  const html = '<P>One <b>bold</b>&nbsp;word.</p><p></p><p>Two\u00A0more</p>';
  expect(toPassage(html)).toBe('One <b>bold</b>&nbsp;word.\n\n\n\nTwo\u00A0more');
  expect(toParagraphs(html)).toEqual(['One bold&nbsp;word.', 'Two more']);
  expect(withoutTags(html)).toBe('One bold&nbsp;word.Two more');
  expect(tagsToLines('<p>One</p><p>Two</p>')).toBe('\nOne\n\nTwo\n');
  expect([withoutTags('cut <b'), tagsToLines('cut <b')]).toEqual(['cut ', 'cut \n']);
});

/** One line a paragraph, with the numbers of the blanks between brackets. */
const show = (paragraphs: readonly Paragraph[]) =>
  paragraphs.map((parts) =>
    parts.map((part) => ('blank' in part ? `(${part.blank})` : part.text)).join(' '),
  );

test.each([
  ['<p>Prices [[options]] last year,  [[options]].</p>', ['Prices (0) last year, (1)']],
  ['<p>[[options]]</p><p>[[options]] it <b>is</b> so</p>', ['(0)', '(1) it', 'is', 'so']],
  ['no [[options]] at all', ['no (0) at all']],
  ['', []],
])('drop-downs in "%s"', (html, shown) => {
  expect(show(readDropDownText(html))).toEqual(shown);
});

test.each([
  ['<p>The (<strong>rapid growth</strong>), it</p>', ['The (0) it'], ['rapid growth']],
  [
    '<p>Rates of <strong>interest</strong></p><p><strong>fell</strong> <strong>New\u00A0York</strong></p>',
    ['Rates of (0)', '(1) (2)'],
    ['interest', 'fell', 'New\u00A0York'],
  ],
  ['<p>A <ans>hidden</ans> word</p>\n<p>A remark</p>', ['A word'], []],
  ['bare <strong>text</strong>\nof two lines', ['bare (0)', 'of two lines'], ['text']],
  ['', [], []],
])('blanks in "%s"', (html, shown, right) => {
  const text = readBlankText(html);
  expect([show(text.paragraphs), text.right]).toEqual([shown, right]);
});

test('corrections belong to the word before them', () => {
  const html =
    '<p><strong>lost</strong> The house <strong>fox</strong>.</p><p>sat <strong>lay down</strong></p>';
  expect(readCorrectedText(html)).toEqual([
    [
      { place: 0, text: 'The' },
      { place: 1, text: 'house', correction: 'fox' },
    ],
    [{ place: 2, text: 'sat', correction: 'lay down' }],
  ]);
});
