/** Each weight is a family of its own: never add fontWeight, or Android thickens the letters again. */
export const Fonts = {
  regular: 'Gilroy-Regular',
  medium: 'Gilroy-Medium',
  semi_bold: 'Gilroy-SemiBold',
  bold: 'Gilroy-Bold',
  extra_bold: 'Gilroy-ExtraBold',
  light: 'Gilroy-Light',
};
