import { useEffect, useEffectEvent, useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { type QuestionInfo, type SavedFilterReply, savedFilterReply } from '@/api/records/question';
import { useLatest } from '@/common/latest';
import { anything, optional } from '@/common/read';
import {
  FilterMappingForContinueForSetInRedux,
  readSavedFilters,
  type RestorableFilters,
} from '@/common/savedFilters';
import type { TaskCode } from '@/common/taskTypes';
import { showToast } from '@/common/toast';
import { text } from '@/localisation';
import { placeOf } from '@/store/questionList';

import type { QuestionListHandle } from './useQuestionList';

/** Where the student stopped: the question, and the list in which it stood. */
export type SavedList = {
  last_question: number;
  questionInfo: Pick<QuestionInfo, 'hash_id' | 'hash_tags'>;
  filters?: RestorableFilters;
};

type Options = {
  list: QuestionListHandle;
  type: TaskCode | undefined;
  open(question_id: number): void;
  /** Each time the list comes into view, the server is asked. */
  isInView?: boolean;
};

const NOT_PRACTISED = 1;

/** The place at which a list of this task type can be continued, when there is one. */
export function useSavedList({ list, type, open, isInView = true }: Options) {
  const [saved, setSaved] = useState<SavedList>();
  const begin = useLatest();
  const fields = { question_type: type, isMp3: list.isMp3 };

  /** The student does not want to continue there, or can't. */
  function forget() {
    begin();
    setSaved(undefined);
    void ask(EndPoints.removeSavedFilter, fields, { read: anything });
  }

  /** Brings the saved list back, and opens the question at which it was left. */
  async function resume() {
    if (!saved) return;
    const patch = FilterMappingForContinueForSetInRedux(list.state, saved.filters);
    const { currentPageCount } = list.state;
    const isThere = !Object.keys(patch).length && !list.failure;
    const page = isThere ? list.state : await list.change({ currentPageCount, ...patch });
    if (!page) return; // it did not load: the place stays
    // Among those not practised it is missing because the student has practised it.
    const isPractised = !list.isMp3 && saved.filters?.practice === NOT_PRACTISED;
    if (isPractised || placeOf(saved.last_question, page.questionId) >= 0)
      return open(saved.last_question);
    showToast(text('VEXA_679'));
    forget();
  }

  const find = useEffectEvent(() => {
    const isLate = begin();
    const keep = (answer?: { data?: SavedFilterReply }) => {
      if (isLate() || !answer?.data) return;
      const { filters, ...place } = answer.data;
      setSaved((told) => ({
        ...place,
        ...(!told?.filters && told), // the server may not have heard of it yet
        filters: filters && readSavedFilters(filters),
      }));
    };
    void ask(EndPoints.getSavedFilters, fields, { read: optional(savedFilterReply) }).then(keep);
  });
  useEffect(() => {
    if (isInView) find();
  }, [isInView]);

  /** `move` takes a place without filters: it counts once the server has told those. */
  return { saved, resume, forget, move: setSaved };
}
