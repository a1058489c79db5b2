import { Image, StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import type { BookmarkData } from '@/api/records/question';
import { bookmarkColors } from '@/common/bookmarks';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { useTheme } from '@/common/theme';

type IconProps = {
  bookmark: BookmarkData;
  /** Of a question without a bookmark. */
  color: string;
};

/** The bookmark of a row. */
export function BookmarkIcon({ bookmark: { isBookmarked, level }, color }: IconProps) {
  const { colors } = useTheme();
  const isSet = isBookmarked === 1;
  const colorKey = bookmarkColors[Number(level) - 1]?.colorKey;
  return (
    <Image
      source={isSet ? Images.selectBookmark : Images.bookmark}
      accessibilityLabel={isSet ? 'Bookmarked' : undefined}
      resizeMode="contain"
      style={[styles.icon, { tintColor: isSet ? colorKey && colors[colorKey] : color }]}
    />
  );
}

const ribbon = 'M10 5a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v25l-10-7-10 7z';
const outline = {
  d: ribbon,
  stroke: 'white',
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
const box = { width: 24, height: 24, viewBox: '0 0 40 32' };

/** A bookmark in a colour of the menus. */
export const SvgImage = ({ value }: { value: string }) => (
  <Svg {...box}>
    <Path {...outline} fill={value} />
  </Svg>
);

/** It stands for bookmarks of every colour. */
export const SvgImageWithGradient = ({ color }: { color: Colors }) => (
  <Svg {...box}>
    <Defs>
      <LinearGradient id="everyBookmark" x1="0" y1="0" x2="1" y2="0">
        <Stop offset="0" stopColor={color.redShadeF1} />
        <Stop offset="0.33" stopColor={color.purpleShadeB7} />
        <Stop offset="0.66" stopColor={color.blueShade35} />
        <Stop offset="1" stopColor={color.greenShade4B} />
      </LinearGradient>
    </Defs>
    <Path {...outline} fill="url(#everyBookmark)" />
  </Svg>
);

const styles = StyleSheet.create({ icon: { height: 20, width: 20 } });
