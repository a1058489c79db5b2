import type { ScoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';
import { TimeTakenContainer } from '@/components/scores/TimeTakenContainer';
import { useText } from '@/localisation';
import { readPoints } from '@/marking/answerPoints';

import { ScoreBlock } from './ScoreBlock';
import type { ScoreProps } from './scoreProps';
import { readTimeTaken } from './timeTaken';

/** These show their dials even without a score. */
const alwaysScored: readonly TaskCode[] = [
  'q_listening_mcma',
  'q_listening_fill_blank',
  'q_listening_highlight_words',
];

/** Without points for the task's own skill, only the writing of a reading task can still be told. */
function pointsToShow(type: TaskCode, score: ScoreRecord) {
  const points = readPoints(type, score);
  if (alwaysScored.includes(type) || points[0]?.total) return points;
  return points.filter(({ skill }) => skill === 'writing' && type.startsWith('q_reading'));
}

/** Choices, blanks and orders, marked by the phone, and sentences from dictation. */
export function MarkedScore({ response, modalName, children }: ScoreProps) {
  const t = useText();
  const [minute = '', second] = readTimeTaken(response);
  return (
    <>
      <ScoreBlock
        title={modalName.activeIndex === 2 ? t('VEXA_123') : 'SCORE'}
        score={response}
        points={pointsToShow(modalName.type, response)}
      >
        <TimeTakenContainer minute={minute} second={second} />
      </ScoreBlock>
      {children}
    </>
  );
}
