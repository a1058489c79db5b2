import { useEffect, useEffectEvent, useState } from 'react';

import { ask, EndPoints } from '@/api';
import { type QuestionInfo, type SavedFilterReply, savedFilterReply } from '@/api/records';
import { anything, optional } from '@/common/read';
import { useLatest } from '@/common/latest';
import { readSavedFilters, type RestorableFilters } from '@/common/savedFilters';
import type { TaskCode } from '@/common/taskTypes';

/** Where the student stopped: the question, and the list in which it stood. */
export type SavedList = {
  last_question: number;
  questionInfo: Pick<QuestionInfo, 'hash_id' | 'hash_tags'>;
  filters?: RestorableFilters;
};

/** The place at which a list of this task type can be continued, when there is one. */
export function useSavedList(type: TaskCode | undefined, isMp3 = false) {
  const [saved, setSaved] = useState<SavedList>();
  const begin = useLatest();
  const fields = { question_type: type, isMp3 };

  /** The student does not want to continue there, or can't. */
  function forget() {
    begin();
    setSaved(undefined);
    void ask(EndPoints.removeSavedFilter, fields, { read: anything });
  }

  const find = useEffectEvent(() => {
    const isLate = begin();
    const keep = (answer?: { data?: SavedFilterReply }) => {
      if (isLate() || !answer?.data) return;
      const { filters, ...place } = answer.data;
      setSaved({ ...place, filters: filters && readSavedFilters(filters) });
    };
    void ask(EndPoints.getSavedFilters, fields, { read: optional(savedFilterReply) }).then(keep);
  });
  useEffect(() => find(), []);
  return { saved, forget };
}
