import type { ReactNode } from 'react';

import { Emitter, emitEvents } from '@/common/events';
import { useTheme } from '@/common/theme';
import { InterruptedScreenModal, QuestionTimer, TaskPage } from '@/components/practice';

import type { ReadingTask } from './useReadingTask';

type Props = {
  task: Omit<ReadingTask<unknown>, 'change'>;
  /** Shown by the switch, below it. */
  answer?: ReactNode;
  children: ReactNode;
};

export function ReadingTaskPage({ task, answer, children }: Props) {
  const { colors } = useTheme();
  return (
    <>
      <TaskPage
        hasQuestion={task.question !== undefined}
        timer={<QuestionTimer ref={task.timer} color={colors.themeGreenDM2} />}
        isAnswerShown={task.isAnswerShown}
        onShowAnswer={task.showAnswer}
        answer={answer}
      >
        {children}
      </TaskPage>
      <InterruptedScreenModal
        visible={task.isInterrupted}
        onPress={() => {
          Emitter.emit(emitEvents.closeForumModal);
          task.beginAgain();
        }}
      />
    </>
  );
}
