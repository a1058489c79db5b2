import type { ScoreRecord } from '@/api/records/score';
import type { SectionIndex, TaskCode } from '@/common/taskTypes';
import { readPoints } from '@/marking/answerPoints';
import { readTraits } from '@/marking/traits';

/** The sign of a skill, and the section whose colour it has. */
const looks = {
  speaking: { skill: 's', section: 0 },
  writing: { skill: 'w', section: 1 },
  reading: { skill: 'r', section: 2 },
  listening: { skill: 'l', section: 3 },
} as const;
const spokenSummary = { skill: 'sst', section: 3 } as const;

type AnswerBadge = {
  skill: 's' | 'w' | 'r' | 'l' | 'sst';
  section: SectionIndex;
  /** "3/5" */
  label: string;
};

/** The points of written texts are parts of points. */
function sumOf(type: TaskCode, { speech_transcript }: ScoreRecord, got: number) {
  const isJudged = readTraits(type).some(({ trait }) => speech_transcript?.[trait] !== undefined);
  return isJudged ? got.toFixed(2) : '0';
}

/** What a report tells of an answer's points. Short questions are right or wrong: their page says so. */
export const answerBadges = (type: TaskCode, score: ScoreRecord): AnswerBadge[] =>
  type === 'q_speaking_asq'
    ? []
    : readPoints(type, score).map(({ skill, got, total }) => {
        if (skill !== 'overall') return { ...looks[skill], label: `${got}/${total}` };
        const look = type.startsWith('q_listening') ? spokenSummary : looks.writing;
        return { ...look, label: `${sumOf(type, score, got)}/${total}` };
      });
