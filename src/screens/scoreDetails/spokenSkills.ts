import type { ScoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';
import type { TextKey } from '@/localisation';
import { readRating, toExamPoints } from '@/marking/spokenScore';

import type { EnablingSkill } from './EnablingSkillsPanel';
import { readSpokenAnswer } from './spokenAnswer';

const skill = (title: TextKey, userScore: number, finalScore: number): EnablingSkill => ({
  title,
  userScore,
  finalScore,
  progress: finalScore && userScore / finalScore,
});

/** Points of 100; "NAN" when there is nothing to judge. */
const percent = (title: TextKey, points = '0') =>
  skill(title, toExamPoints(Number(points), 100), 90);

/** What makes a score: what was said, how fluently, and how clearly. */
export function spokenSkills(type: TaskCode, score: ScoreRecord): EnablingSkill[] {
  const { content, fluency, pronoun } = readSpokenAnswer(score);
  const clear = readRating(pronoun);
  const fluent = readRating(fluency);
  const pronunciation = skill('VEXA_179', clear.got, clear.total);
  if (type !== 'q_speaking_asq')
    return [
      percent(type === 'q_speaking_respond_to_situation' ? 'VEXA_633' : 'VEXA_137', content),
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
