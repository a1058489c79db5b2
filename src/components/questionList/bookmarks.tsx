import { Image, StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import type { BookmarkData } from '@/api/records';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { useTheme } from '@/common/theme';

/** The colours a student can give to a bookmark, by their level. */
export const bookmarkLevels = [
  { level: 1, label: 'Red', colorKey: 'redShadeE83' },
  { level: 2, label: 'Purple', colorKey: 'purpleC00' },
  { level: 3, label: 'Blue', colorKey: 'blue3857' },
  { level: 4, label: 'Green', colorKey: 'themeGreenDM2' },
] as const satisfies { level: number; label: string; colorKey: keyof Colors }[];

/** Undefined for whatever is no level. */
export function bookmarkColor(colors: Colors, level: number | ''): string | undefined {
  const found = bookmarkLevels.find((candidate) => candidate.level === level);
  return found && colors[found.colorKey];
}

type IconProps = {
  bookmark: BookmarkData;
  /** Of a question without a bookmark. */
  color: string;
};

/** The bookmark of a row. */
export function BookmarkIcon({ bookmark: { isBookmarked, level }, color }: IconProps) {
  const { colors } = useTheme();
  const isSet = isBookmarked === 1;
  return (
    <Image
      source={isSet ? Images.selectBookmark : Images.bookmark}
      accessibilityLabel={isSet ? 'Bookmarked' : undefined}
      resizeMode="contain"
      style={[styles.icon, { tintColor: isSet ? bookmarkColor(colors, level) : color }]}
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
