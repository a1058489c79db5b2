import type { ReactNode } from 'react';

import type { AnswerKind } from '@/components/answers/answerKind';
import type { Draft } from '@/components/answers/draft';
import { Line, TaskPage } from '@/components/practice/TaskPage';
import { WrittenAnswer } from '@/components/practice/WrittenAnswer';

import { useWritingTask } from './useWritingTask';

type Props = {
  kind: AnswerKind<Draft>;
  /** Shows the question's text. */
  prompt(html: string): ReactNode;
};

/** A text to answer, a clock and a box to write in. */
export function WritingTask({ kind, prompt }: Props) {
  const task = useWritingTask(kind);
  return (
    <TaskPage task={task}>
      {task.question && prompt(task.question.detail.qtext)}
      <Line />
      <WrittenAnswer kind={kind} task={task} />
    </TaskPage>
  );
}
