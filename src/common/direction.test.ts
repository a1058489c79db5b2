import { withDirection } from './direction';

const [fromLeft, fromRight] = ['\u200e', '\u200f'];

test.each([
  ['Vexa PTE صارفین کو', undefined, fromRight],
  ['(AI) سکور اور تلفظ', 'سکور', fromRight],
  ['سکور AI', undefined, ''],
  ['Thank you, محمد!', undefined, ''],
  ['55 to 65', 'سکور', fromLeft],
  ['55 to 65', 'Score', ''],
  ['55 to 65', undefined, ''],
  ['55', 'سکور', ''],
])('%s, within %s', (text, around, sign) => {
  expect(withDirection(text, around)).toBe(sign + text);
});
