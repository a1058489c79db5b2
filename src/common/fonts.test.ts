import { Fonts, withLetters } from './fonts';

const bold = [{ fontFamily: Fonts.regular, fontSize: 16 }, { fontFamily: Fonts.bold }];
const phonesOwn = { fontSize: 16, fontWeight: '700' };

test.each([
  ['Score 12/90 – “très bien” 😀❤️ ✓', bold],
  ['Chế độ tối', phonesOwn],
  ['ภาษา', phonesOwn],
  ['得分', phonesOwn],
  ['नमस्ते', phonesOwn],
  ['اردو', phonesOwn],
  [[3, ' câu hỏi'], phonesOwn],
  [undefined, bold],
])('%s is drawn in a font that has its letters', (text, expected) => {
  expect(withLetters(text, bold)).toEqual(expected);
});
