import { showToast } from '@/common/toast';
import { rowOf } from '@/common/taskTypes';
import { secondsTommss } from '@/common/utility/time';
import type { AnswerKind } from '@/components/answers/answerKind';
import type { Draft } from '@/components/answers/draft';
import { useAnswerClock } from '@/components/practice/AnswerClock';
import { useTask } from '@/components/practice/useTask';
import { useTaskType } from '@/components/taskType';
import { text } from '@/localisation';

/** A text written against the clock. Nothing stops it but its end; what is written can be sent even then. */
export function useWritingTask(kind: AnswerKind<Draft>) {
  const { seconds } = rowOf(useTaskType().type);
  const clock = useAnswerClock(seconds?.answer, () => showToast(text('VEXA_581'), true));
  const task = useTask(
    {
      begin: kind.begin,
      isEmpty: kind.isEmpty,
      asksLanguage: () => true,
      fields: (draft, _, language_pref) => ({ ...kind.mark(draft), language_pref }),
    },
    {
      category: 'writing',
      goesOnWhileAway: true,
      onReady: clock.start,
      onPause: clock.stop,
      onResume: clock.start,
      onReset: clock.reset,
      fields: () => ({ time_taken: secondsTommss(clock.taken()) }),
    },
  );
  return { ...task, clock, isLocked: task.isLocked || clock.isOver };
}
