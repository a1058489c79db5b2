import type { Fields } from '@/api/fields';
import { secondsTommss } from '@/common/utility/time';
import { type AnswerKind, markedFields } from '@/components/answers/answerKind';
import { useAnswerClock } from '@/components/practice/AnswerClock';
import { useTask } from '@/components/practice/useTask';
import { sentPoints } from '@/marking/sentPoints';
import type { Points } from '@/marking/scoreFraction';

type Options = {
  /** Even an untouched answer is one. */
  acceptsEmpty?: boolean;
  /** The points under the names by which this task sends them. */
  pointFields?(points: Points): Fields;
};

/** A reading question: its time counts up, and the phone itself marks the answer. */
export function useReadingTask<Answer>(
  kind: AnswerKind<Answer>,
  { acceptsEmpty = false, pointFields = sentPoints.read }: Options = {},
) {
  const clock = useAnswerClock();
  const task = useTask(
    {
      begin: kind.begin,
      isEmpty: acceptsEmpty ? undefined : kind.isEmpty,
      fields: (answer) => markedFields(kind, answer, pointFields),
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
