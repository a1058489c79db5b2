import type { TextKey } from '@/localisation';
import { readRating, toExamPoints } from '@/marking/spokenScore';

export type Skill = {
  title: TextKey;
  userScore: number | string;
  /** 0 for none. */
  finalScore: number;
  /** From 0 to 1. */
  progress: number;
};

const skill = (title: TextKey, userScore: number, finalScore: number): Skill => ({
  title,
  userScore,
  finalScore,
  progress: finalScore && userScore / finalScore,
});

/** Points of 100; "NAN" when there is nothing to judge. */
const percent = (title: TextKey, points = '0') =>
  skill(title, toExamPoints(Number(points), 100), 90);

export type Judged = { content?: string; fluency?: string; pronoun?: string };

/** What makes a score: what was said, how fluently, and how clearly. */
export function enablingSkills(
  { content, fluency, pronoun }: Judged,
  isShortAnswer: boolean,
  isRTS: boolean,
): Skill[] {
  const clear = readRating(pronoun);
  const fluent = readRating(fluency);
  const pronunciation = skill('VEXA_179', clear.got, clear.total);
  if (!isShortAnswer)
    return [
      percent(isRTS ? 'VEXA_633' : 'VEXA_137', content),
      percent('VEXA_100', fluency),
      pronunciation,
    ];
  return [
    {
      title: 'VEXA_137',
      userScore: content ?? 0,
      finalScore: 0,
      progress: content === 'Yes' ? 1 : 0,
    },
    skill('VEXA_100', toExamPoints(fluent.got, 100), fluent.total),
    pronunciation,
  ];
}
