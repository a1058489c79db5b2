import { useAppSelector } from '@/store';

import { useTaskType } from '../../taskType';

/** The question that is discussed, as requests name it; its id is 0 until it has loaded. */
export function useForumQuestion() {
  const question_id = useAppSelector(
    (state) => state.ActiveQuestion.activeSelectedQuestionDetails.detail?.question_id ?? 0,
  );
  return { question_type: useTaskType().type, question_id };
}
