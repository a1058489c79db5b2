/** Points of possible points. */
export type Points = { got: number; total: number };

/** Points as they travel: "3/5". */
export const writeScoreFraction = ({ got, total }: Points): string => `${got}/${total}`;

/** Listening tasks whose points count half for reading. */
export const writeHalfScoreFraction = ({ got, total }: Points): string =>
  writeScoreFraction({ got: Math.ceil(got / 2), total: Math.ceil(total / 2) });

/** How much of the possible points was got, from 0 to 1; nothing of nothing is 0. */
export const shareOf = ({ got, total }: Points): number =>
  total > 0 ? Math.min(1, Math.max(0, got / total)) : 0;

export type ScoreFraction = Points & { share: number };

/** Nothing when the text is no fraction, as with a single number. */
export function readScoreFraction(fraction = ''): ScoreFraction | undefined {
  if (!fraction.includes('/')) return undefined;
  const [got = 0, total = 0] = fraction.split('/').map((part) => Number(part) || 0);
  return { got, total, share: shareOf({ got, total }) };
}
