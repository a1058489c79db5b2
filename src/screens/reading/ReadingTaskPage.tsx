import type { ReactNode } from 'react';

import { AnswerClock, type useAnswerClock } from '@/components/practice/AnswerClock';
import { AnswerSwitch } from '@/components/practice/AnswerSwitch';
import { Line, TaskPage } from '@/components/practice/TaskPage';
import type { Task } from '@/components/practice/useTask';

type Props = {
  task: Omit<Task<unknown>, 'change'> & { clock: ReturnType<typeof useAnswerClock> };
  /** Shown by the switch, below it. */
  answer?: ReactNode;
  /** Lies over the foot of the page. */
  overlay?: ReactNode;
  children: ReactNode;
};

export const ReadingTaskPage = ({ task, answer, overlay, children }: Props) => (
  <TaskPage task={task} overlay={overlay}>
    {children}
    <AnswerClock clock={task.clock} />
    <Line />
    <AnswerSwitch isOn={task.isAnswerShown} onChange={task.showAnswer}>
      {answer}
    </AnswerSwitch>
  </TaskPage>
);
