import type { ReactNode } from 'react';

import { QuestionPlayer } from '@/components/practice/QuestionPlayer';
import { Line, TaskPage } from '@/components/practice/TaskPage';

import type { ListeningTask } from './useListeningTask';

type Props = {
  task: Omit<ListeningTask<unknown>, 'change'>;
  children: ReactNode;
};

/** A recording, and below it the task. */
export const ListeningPage = ({ task, children }: Props) => (
  <TaskPage task={task}>
    <QuestionPlayer
      audio={task.audio}
      address={task.question?.detail.qaudio}
      replayAllowed={task.canReplay}
    />
    <Line />
    {children}
  </TaskPage>
);
