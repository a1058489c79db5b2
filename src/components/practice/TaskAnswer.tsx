import type { AnswerKind } from '../answers/answerKind';
import { useSectionColor } from '../taskType';
import type { Task } from './useTask';

type Props<Answer> = {
  kind: AnswerKind<Answer>;
  task: Pick<Task<Answer>, 'question' | 'change' | 'isLocked' | 'isAnswerShown'>;
};

/** Where the student answers the question of a practice page. */
export function TaskAnswer<Answer>({ kind: { View }, task }: Props<Answer>) {
  const color = useSectionColor();
  if (!task.question) return null;
  return (
    <View
      answer={task.question.answer}
      onChange={task.change}
      isLocked={task.isLocked}
      color={color}
      hasLetters
      isRevealed={task.isAnswerShown}
    />
  );
}
