import {
  capitalizeWordFirstCharacter,
  checkIsNumberOrNot,
  checkLetterCase,
  cleanComment,
  detectHtmlTag,
  removeEmojis,
  replaceHtmlFromString,
} from './text';

test('an answer keeps what can be written, and no more', () => {
  const typed = {
    'great \u{1F44D}\u{1F3FD}\u{FE0F}!': 'great !',
    '\u{1F468}\u{200D}\u{1F469}\u{200D}\u{1F467}': '',
    'one\ntwo\tthree\r\n': 'one\ntwothree\n',
    'a + b = c | <d> ~ `e`': 'a  b  c  d  e',
    '$5 is 5€, 30° and 2^3 «ok»': '$5 is 5, 30 and 2^3 «ok»',
    नमस्ते: 'नमसत',
    'cafe\u0301 café': 'cafe café',
    '漢字 ١٢٣ ½ Ⅷ \u{10400}': '漢字 ١٢٣ ½ Ⅷ \u{10400}',
    'half \uD83D a pair \uDC4D': 'half  a pair ',
    '\uE000\u{323B0}\u{1F1EC}': '', // private, too new for the table, half a flag
    '\u{1C89}\u{A7DA}\u{10D4A}': '\u{1C89}\u{A7DA}\u{10D4A}', // letters that older phones do not know
  };
  expect(Object.keys(typed).map(removeEmojis)).toEqual(Object.values(typed));
});

test('a comment keeps the marks of its letters, but no pictures', () => {
  const typed = 'नमस्ते \u{1F44D}\u{1F3FD}\u{FE0F} क्\u{200D}ष, cafe\u0301 = ok';
  expect(cleanComment(typed)).toBe('नमस्ते  क्\u{200D}ष, cafe\u0301  ok');
});

test('HTML becomes plain text', () => {
  expect(detectHtmlTag('<p>One<br>two<br/>three</p><p>Four <b>five</b></p>')).toBe(
    'One\ntwo\nthree\n\nFour <b>five</b>',
  );
  expect(replaceHtmlFromString('<p class="a">1 < 2</p>')).toBe('1 ');
  expect(replaceHtmlFromString('a\u00a0<b>b</b>&nbsp;<> c<b')).toBe('a b&nbsp;<> c');
});

test('letters and numbers of words', () => {
  expect(capitalizeWordFirstCharacter('enter  your éclair iPad')).toBe('Enter  Your Éclair IPad');
  expect(capitalizeWordFirstCharacter(undefined)).toBe('');
  expect(['A', '7', 'ß', 'Ab'].map(checkLetterCase)).toEqual([
    'Uppercase',
    'Uppercase',
    'Lowercase',
    'Not a valid letter',
  ]);
  expect(['in 1984', '3.5', 'B2', '2nd', '', 'x-9'].map(checkIsNumberOrNot)).toEqual([
    true,
    true,
    false,
    false,
    false,
    true,
  ]);
});
