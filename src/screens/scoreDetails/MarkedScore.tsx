import type { ScoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';
import { TimeTakenContainer } from '@/components/scores/TimeTakenContainer';
import { useText } from '@/localisation';
import { readPoints } from '@/marking/answerPoints';

import { ScoreBlock } from './ScoreBlock';
import type { ScoreProps } from './scoreProps';
import { readTimeTaken } from './timeTaken';

/** Without points for the task's own skill, only the writing of a reading task can still be told. */
function pointsToShow(type: TaskCode, score: ScoreRecord) {
  const points = readPoints(type, score);
  if (points[0]?.total) return points;
  return points.filter(({ skill }) => skill === 'writing' && type.startsWith('q_reading'));
}

type Props = ScoreProps & {
  /** Shows its dials even without a score. */
  hasDials?: boolean;
};

/** Choices, blanks and orders, marked by the phone, and sentences from dictation. */
export function MarkedScore({ response, modalName, hasDials, children }: Props) {
  const t = useText();
  const [minute = '', second] = readTimeTaken(response);
  return (
    <>
      <ScoreBlock
        title={modalName.activeIndex === 2 ? t('VEXA_123') : 'SCORE'}
        score={response}
        points={(hasDials ? readPoints : pointsToShow)(modalName.type, response)}
      >
        <TimeTakenContainer minute={minute} second={second} />
      </ScoreBlock>
      {children}
    </>
  );
}

export const DialedScore = (props: ScoreProps) => <MarkedScore {...props} hasDials />;
