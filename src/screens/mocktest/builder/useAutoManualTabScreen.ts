import { useState } from 'react';

import { EndPoints } from '@/api/endPoints';
import type { CyoAutoFilter, CyoQuestionFilter } from '@/api/records/builder';
import type { QuestionListItem } from '@/api/records/question';
import { useAppNavigation, useParams } from '@/common/navigation';
import { showToast } from '@/common/toast';

import { isAccepted, isSameFilter, toCheckRequest } from './requests';

const allPractised: CyoAutoFilter = { questionFilterType: 'auto', filterType1: 0, practice: 1 };

/** How one task type gets its questions: the server picks them by a filter, or the student does. */
export function useAutoManualTabScreen() {
  const navigation = useAppNavigation();
  const params = useParams('AutoManualTabScreen');
  const {
    selectedPattern,
    question_category,
    totalQuestion,
    currentCategoryFilter: saved,
  } = params;
  const [mode, setMode] = useState(saved?.questionFilterType ?? 'auto');
  const [auto, setAuto] = useState(saved?.questionFilterType === 'auto' ? saved : allPractised);
  const savedPicks = saved?.questionFilterType === 'manual' ? saved.questions : [];
  const [picked, setPicked] = useState(savedPicks);

  const manual: CyoQuestionFilter = {
    questionFilterType: 'manual',
    questionIds: picked.map(({ question_id }) => question_id).join(','),
    questions: picked,
  };
  const filter = mode === 'auto' ? auto : manual;
  const isIncomplete = mode === 'manual' && picked.length !== totalQuestion;
  const isUnchanged = saved !== undefined && isSameFilter(filter, saved);

  /** Takes a question, or puts it back. */
  function pick(question: QuestionListItem) {
    const others = picked.filter(({ question_id }) => question_id !== question.question_id);
    if (others.length < picked.length) setPicked(others);
    else if (picked.length < totalQuestion) setPicked([...picked, question]);
    else showToast(`Can not select more than ${totalQuestion} question`, false, true);
  }

  async function add() {
    const request = toCheckRequest(selectedPattern, question_category, auto);
    const isFine =
      mode === 'manual' || (await isAccepted(EndPoints.cyoCheckQuestionAvailability, request));
    if (!isFine || !navigation.isFocused()) return;
    navigation.goBack();
    params.onSuccess(filter);
  }

  return {
    ...params,
    mode,
    /** The two titles are one switch: a tap on either turns to the other way. */
    switchMode: () => setMode(mode === 'auto' ? 'manual' : 'auto'),
    auto,
    setAuto,
    picked,
    pick,
    isUpdate: saved !== undefined || totalQuestion === 0,
    isDisabled: isIncomplete || isUnchanged,
    /** Questions were found and picked one by one; a filter is soon chosen again. */
    isUnsaved: picked.some((question) => !savedPicks.includes(question)),
    add,
  };
}
