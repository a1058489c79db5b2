import type { ReactNode } from 'react';

import type { AnswerKind } from '@/components/answers/answerKind';
import type { Draft } from '@/components/answers/draft';
import { AnswerSwitch } from '@/components/practice/AnswerSwitch';
import { Line } from '@/components/practice/TaskPage';
import { WrittenAnswer } from '@/components/practice/WrittenAnswer';

import { ListeningPage } from './ListeningPage';
import type { ListeningTask } from './useListeningTask';

type Props = {
  kind: AnswerKind<Draft>;
  task: ListeningTask<Draft>;
  /** In place of "Time:". */
  clockLabel?: string;
  /** In place of "Answer". */
  switchLabel?: string;
  /** The text that the switch shows. */
  children: ReactNode;
};

/** The student writes down what was heard. */
export const TypedPage = ({ kind, task, clockLabel, switchLabel, children }: Props) => (
  <ListeningPage task={task}>
    <WrittenAnswer kind={kind} task={task} clockLabel={clockLabel} />
    <Line />
    <AnswerSwitch label={switchLabel} isOn={task.isAnswerShown} onChange={task.showAnswer}>
      {children}
    </AnswerSwitch>
  </ListeningPage>
);
