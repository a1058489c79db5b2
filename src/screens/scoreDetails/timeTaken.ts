import type { ScoreRecord } from '@/api/records/score';

/** Minutes and seconds, from "02-05" or "02:05"; nothing where no time is known. */
export const readTimeTaken = ({ answer_compare }: ScoreRecord): string[] =>
  /(\d+)\D+(\d+)/.exec(answer_compare)?.slice(1) ?? [];
