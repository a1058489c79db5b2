import type { ScoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';
import { readPoints } from '@/marking/answerPoints';

/** The signs of the skills, and that of an answer as a whole. */
const signs = { speaking: 's', reading: 'r', listening: 'l', writing: 'w', overall: 'sc' } as const;
export type Skill = (typeof signs)[keyof typeof signs];
export type ScoreBadge = { skill: Skill; got: string; total: string };

/** The points that a score card shows for an answer of this type. */
export const scoreBadges = (type: TaskCode, score: ScoreRecord): ScoreBadge[] =>
  readPoints(type, score).map(({ skill, got, total }) => {
    const isSum = skill === 'overall';
    return {
      skill: signs[skill],
      got: isSum && got ? got.toFixed(2) : `${got}`,
      total: isSum ? total.toFixed(total === 10 ? 1 : 2) : `${total}`,
    };
  });
