import type { AnswerKind } from '../answers/answerKind';
import { useSectionColor } from '../taskType';
import type { Task } from './useTask';

type Props<Answer> = {
  kind: AnswerKind<Answer>;
  task: Pick<Task<Answer>, 'question' | 'change' | 'isLocked' | 'isAnswerShown'>;
};

/** What an answer's view is told in practice. */
function useView<Answer>({ question, change, isLocked, isAnswerShown }: Props<Answer>['task']) {
  const color = useSectionColor();
  return (
    question && {
      answer: question.answer,
      onChange: change,
      isLocked,
      color,
      isPractice: true,
      isRevealed: isAnswerShown,
    }
  );
}

/** Where the student answers the question of a practice page. */
export function TaskAnswer<Answer>({ kind: { View }, task }: Props<Answer>) {
  const view = useView(task);
  return view && <View {...view} />;
}

/** What a way of answering lays over the foot of the page. */
export function TaskFoot<Answer>({ kind: { Foot }, task }: Props<Answer>) {
  const view = useView(task);
  return view && Foot && <Foot {...view} />;
}
