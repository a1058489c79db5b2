import type { Fields } from '@/api/fields';
import { secondsTommss } from '@/common/utility/time';
import type { AnswerKind } from '@/components/answers/answerKind';
import { useAnswerClock } from '@/components/practice/AnswerClock';
import { useTask } from '@/components/practice/useTask';
import { type Points, writeScoreFraction } from '@/marking/scoreFraction';

type Options = {
  /** Even an untouched answer is one. */
  acceptsEmpty?: boolean;
  /** The points under the names by which this task sends them. */
  pointFields?(fraction: string): Fields;
};

const noPoints: Points = { got: 0, total: 0 };

/** A reading question: its time counts up, and the phone itself marks the answer. */
export function useReadingTask<Answer>(
  kind: AnswerKind<Answer>,
  { acceptsEmpty = false, pointFields = (reading_id) => ({ reading_id }) }: Options = {},
) {
  const clock = useAnswerClock();
  const task = useTask(
    {
      begin: kind.begin,
      isEmpty: acceptsEmpty ? undefined : kind.isEmpty,
      fields(given) {
        const { points = noPoints, ...marks } = kind.mark(given);
        return { ...marks, ...pointFields(writeScoreFraction(points)) };
      },
    },
    {
      category: 'reading',
      onReady: clock.start,
      onPause: clock.stop,
      onResume: clock.start,
      onReset: clock.reset,
      fields: () => ({ time_taken: secondsTommss(clock.taken()) }),
    },
  );
  return { ...task, clock };
}
