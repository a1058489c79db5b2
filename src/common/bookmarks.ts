import type { Colors } from './palette';

/** The colours a student marks questions with; a bookmark's level is its place here, from 1. */
export const bookmarkColors = [
  { label: 'Red', colorKey: 'redShadeE83' },
  { label: 'Purple', colorKey: 'purpleC00' },
  { label: 'Blue', colorKey: 'blue3857' },
  { label: 'Green', colorKey: 'themeGreenDM2' },
] as const satisfies { label: string; colorKey: keyof Colors }[];

/** What the menu of a question offers. */
export const bookmarkChoices = [
  ...bookmarkColors.map((row, index) => ({ ...row, level: index + 1 })),
  { label: 'Unmark', colorKey: 'blackDM1', level: undefined },
] as const;
export type BookmarkChoice = (typeof bookmarkChoices)[number];

const SET = 3;
const UNMARK = 2;

/** How the server is told of a choice. */
export const toBookmarkFields = (level?: number) =>
  level ? { value: SET, bookmark_level: level } : { value: UNMARK };
