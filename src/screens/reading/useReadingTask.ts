import type { Fields } from '@/api/fields';
import { Emitter, emitEvents } from '@/common/events';
import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { secondsTommss } from '@/common/utility/time';
import {
  type TaskRules,
  useAnswerTimer,
  useInterruption,
  useQuestionEvent,
  useTask,
  useTaskType,
} from '@/components/practice';

type Marks = Fields & { answer: string; user_answer: string; reading_id: string };
type ReadingRules<Answer> = Omit<TaskRules<Answer>, 'fields'> & { mark(answer: Answer): Marks };

/** A reading question: its time counts up, and the phone itself marks the answer. */
export function useReadingTask<Answer>({ mark, ...rules }: ReadingRules<Answer>) {
  const navigation = useAppNavigation();
  const type = useTaskType();
  const timer = useAnswerTimer(1);

  const task = useTask(
    { ...rules, fields: mark },
    {
      category: 'reading',
      onReady: timer.start,
      onPause: timer.stop,
      onResume: timer.start,
      onReset: timer.reset,
      fields: () => ({ time_taken: secondsTommss(timer.seconds()) }),
      onScore: (response, { hash_id }) =>
        navigation.push(Screen.ReadingScoreDetailsScreen, {
          modalName: type,
          response,
          item: type.textName,
          id: hash_id,
          fromAI: true,
        }),
    },
  );

  useQuestionEvent(emitEvents.freezeTimer, () => {
    timer.stop();
    Emitter.emit(emitEvents.hideSubmit);
  });
  useInterruption(task.interrupt);

  return { ...task, timer: timer.timer };
}

export type ReadingTask<Answer> = ReturnType<typeof useReadingTask<Answer>>;
