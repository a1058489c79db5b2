/** Points of any scale on that of the exam, which ends at 90. */
export const toExamPoints = (points: number, outOf: number): number =>
  Math.round((points * 90) / outOf) || 0;

/** Without a total, the points stand alone. */
export type Rating = { got: number; total: number };

/** "62 out of 90". Nothing at all counts as 0 out of 5. */
export function readRating(rating = ''): Rating {
  const words = rating.trim().split(/\s+/);
  if (!words[0]) return { got: 0, total: 5 };
  return {
    got: Number(words[0]) || 0,
    total: words.length > 1 ? Number(words.at(-1)) || 0 : 0,
  };
}

/** A short question is right or wrong; it counts as spoken only when it could be understood, too. */
export function judgeShortAnswer(content = '', fluency = '', pronunciation = '') {
  const isRight = content === 'Yes';
  const isClear = readRating(fluency).got > 0 && readRating(pronunciation).got > 0;
  return { listening: isRight ? 1 : 0, speaking: isRight && isClear ? 1 : 0 };
}
