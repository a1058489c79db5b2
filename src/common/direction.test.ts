import { withDirection } from './direction';

const [fromLeft, fromRight] = ['\u200e', '\u200f'];

test.each([
  ['Vexa PTE صارفین کو', false, fromRight],
  ['(AI) سکور اور تلفظ', true, fromRight],
  ['سکور AI', false, ''],
  ['Thank you, محمد!', false, ''],
  ['55 to 65', true, fromLeft],
  ['55 to 65', false, ''],
  ['55', true, ''],
])('%s, within another text: %s', (text, isWithin, sign) => {
  expect(withDirection(text, isWithin)).toBe(sign + text);
});
