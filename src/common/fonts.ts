import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** Each weight is a family of its own: never add fontWeight, or Android thickens the letters again. */
export const Fonts = {
  regular: 'Gilroy-Regular',
  medium: 'Gilroy-Medium',
  semi_bold: 'Gilroy-SemiBold',
  bold: 'Gilroy-Bold',
  extra_bold: 'Gilroy-ExtraBold',
  light: 'Gilroy-Light',
};

const weights: Record<string, TextStyle['fontWeight']> = {
  [Fonts.light]: '300',
  [Fonts.regular]: '400',
  [Fonts.medium]: '500',
  [Fonts.semi_bold]: '600',
  [Fonts.bold]: '700',
  [Fonts.extra_bold]: '800',
};
/** Letters that the fonts don't have: Vietnamese ones, and those of other scripts. */
const missing = /[\u01a0-\u01b0\u0370-\u1dff\u1ea0-\u1ef9\u2e80-\ud7ff\uff00-\uffdc]/;

/** Gives such a text the phone's own font, as bold as it should be: no word mixes two fonts. */
export function withLetters(text: ReactNode, style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const isMissing = [text].flat().some((part) => typeof part === 'string' && missing.test(part));
  if (!isMissing) return style;
  const { fontFamily = '', ...rest } = StyleSheet.flatten(style) ?? {};
  return { ...rest, fontWeight: weights[fontFamily] };
}
