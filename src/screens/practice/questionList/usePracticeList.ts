import { useAppNavigation } from '@/common/navigation';
import { sectionColor } from '@/common/palette';
import { useTheme } from '@/common/theme';
import { setTimeoutMethod } from '@/common/utility/device';
import type { ListPatch } from '@/components/questionList/listRequest';
import { useQuestionList } from '@/components/questionList/useQuestionList';
import { useSavedList } from '@/components/questionList/useSavedList';
import { useAppDispatch, useAppSelector } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';
import { openQuestion } from '@/store/practiceActions';
import { standardFilters } from '@/store/questionList';

const { updateActiveQuestionState } = ActiveQuestion.actions;

/** The questions of the chosen task type, and the ways from their list into practice. */
export function usePracticeList() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const theme = useTheme();
  const state = useAppSelector(({ ActiveQuestion: slice }) => slice);
  const detail = state.activeSectionDetail;

  const update = (patch: ListPatch) =>
    dispatch(
      updateActiveQuestionState({
        ...patch,
        // Next and previous step through this list from now on.
        ...(patch.isQueListCalled && { isComingFromNotificationOrSearchScreen: false }),
      }),
    );
  const list = useQuestionList({ state, update, type: detail.type });

  /** The list makes way: from the question, back leads to the section. */
  function open(question_id: number) {
    if (navigation.isFocused()) navigation.replace(dispatch(openQuestion({ question_id })));
  }

  /** With the first question, of the whole list when the filters leave none. A list that did not come leads back. */
  async function close() {
    if (list.failure && !state.questionList?.length) return navigation.goBack();
    const page = state.questionList?.length
      ? state
      : await list.change({ ...standardFilters, describeImageTypeFilter: null });
    const first = page?.questionList?.[0];
    if (first) open(first.question_id);
  }

  const place = useSavedList({
    list,
    type: detail.type,
    open: (question_id) => void setTimeoutMethod(200).then(() => open(question_id)),
  });

  const color = sectionColor(theme, detail.activeIndex ?? 0);
  return { list, detail, color, place, open, close };
}
