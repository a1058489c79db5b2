import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** The phone that the screens are designed for. */
const design = { width: 390, height: 844 };
const ratio = (side: 'width' | 'height') => Dimensions.get('window')[side] / design[side];

/** Design sizes in the proportions of this screen. All are kept on purpose, used or not. */
export const Responsive = {
  scale: (size: number) => size * ratio('width'),
  verticalScale: (size: number) => size * ratio('height'),
  /** Follows the width by `factor` only: for what should not grow as much as the screen does. */
  moderateScale: (size: number, factor = 0.5) => size + size * (ratio('width') - 1) * factor,
  widthPx: (percent: number) => (Dimensions.get('window').width * percent) / 100,
  heightPx: (percent: number) => (Dimensions.get('window').height * percent) / 100,
  /** A phone without a home button, whose lower edge belongs to the system. */
  isIPhoneX: () =>
    Platform.OS === 'ios' && !Platform.isPad && Dimensions.get('window').height >= 812,
  font: (size: number) => Math.round(size * Math.min(Math.max(ratio('width'), 0.9), 1.25)),
};

/**
 * On a low window the task itself should be in sight, too: what stands above it takes less room, down to a size that
 * a finger still hits.
 */
export function useLowWindow() {
  const scale = Math.min(1, Math.max(0.6, useWindowDimensions().height / design.height));
  return { scale, isLow: scale < 0.8 };
}
