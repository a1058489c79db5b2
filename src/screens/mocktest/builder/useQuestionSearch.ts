import { useEffect, useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { questionListPage } from '@/api/records/question';
import type { TaskCode } from '@/common/taskTypes';
import { type Tell, useLoaded } from '@/common/useLoaded';
import { toListRequest } from '@/components/questionList/listRequest';
import { emptyList } from '@/store/questionList';

const PAUSE = 1000;
const MOST = 10;

/** Looks for questions of a type whenever the student stops typing. */
export function useQuestionSearch(type: TaskCode) {
  const [typed, setTyped] = useState('');
  const [searched, setSearched] = useState('');
  const wanted = typed.trim();
  useEffect(() => {
    const pause = setTimeout(() => wanted && setSearched(wanted), PAUSE);
    return () => clearTimeout(pause);
  }, [wanted]);

  const load = (tell: Tell) => {
    const request = toListRequest(type, { ...emptyList, searchQuestion: searched }, false);
    const fields = { ...request, pageSize: MOST };
    return ask(EndPoints.questions, fields, { read: questionListPage, how: 'form', tell });
  };
  const found = useLoaded(load, searched, searched ? 1 : 0);
  return { found, isOpen: typed !== '' && (wanted || searched) !== '', setTyped };
}
