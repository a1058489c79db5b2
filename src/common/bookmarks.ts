import type { BookmarkData } from '@/api/records';

import type { Colors } from './palette';

/** The colours a student marks questions with; a bookmark's level is its place here, from 1. */
export const bookmarkColors = [
  { label: 'Red', colorKey: 'redShadeE83' },
  { label: 'Purple', colorKey: 'purpleC00' },
  { label: 'Blue', colorKey: 'blue3857' },
  { label: 'Green', colorKey: 'themeGreenDM2' },
] as const satisfies { label: string; colorKey: keyof Colors }[];

/** Grey without a bookmark. */
export const fillBookmarkColor = ({ isBookmarked, level }: BookmarkData): keyof Colors =>
  (isBookmarked === 1 && bookmarkColors[Number(level) - 1]?.colorKey) || 'themeGray';
