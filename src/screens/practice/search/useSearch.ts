import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { type QuestionSearchItem, questionSearchPage } from '@/api/records/question';
import { PATIENCE, whileBusy } from '@/common/facades';
import { useLatest } from '@/common/latest';
import type { TaskCode } from '@/common/taskTypes';
import { requireOnline } from '@/common/utility/device';

/** What a search has found so far. */
type Found = { searched: string; page: number; total: number; rows: QuestionSearchItem[] };

/** Looks for a text among the questions of one task type at a time. */
export function useSearch(firstType: TaskCode) {
  const [search, setSearch] = useState('');
  const [type, setType] = useState(firstType);
  const [found, setFound] = useState<Found>();
  const begin = useLatest();
  const underway = useRef('');

  /** However fast the taps, a search is sent once. */
  async function getSearch(questionType: TaskCode, searched: string, before?: Found) {
    const wish = [questionType, before?.page, searched].join(' ');
    if (underway.current === wish) return;
    underway.current = wish;
    await send(questionType, searched, before);
    if (underway.current === wish) underway.current = '';
  }

  async function send(questionType: TaskCode, searched: string, before?: Found) {
    const isLate = begin();
    if (!(await requireOnline()) || isLate()) return;
    const page = (before?.page ?? 0) + 1;
    const wish = { questionType, search_text: searched, page };
    const order = { order_by_field: 'date_created', order_by: 'DESC' };
    const answer = await whileBusy(
      ask(
        EndPoints.search,
        { ...wish, ...order },
        { read: questionSearchPage, how: 'form', tell: 'always', patience: PATIENCE },
      ),
    );
    if (!answer || isLate()) return;
    const { result, total } = answer.data;
    setFound({ searched, page, total, rows: [...(before?.rows ?? []), ...result] });
  }

  const wanted = search.trim();
  return {
    search,
    setSearch,
    type,
    found,
    submit() {
      if (!wanted) return;
      Keyboard.dismiss();
      setFound(undefined);
      void getSearch(type, wanted);
    },
    /** A text that stands there already is looked for at once. */
    choose(next: TaskCode) {
      setType(next);
      setFound(undefined);
      if (wanted) void getSearch(next, wanted);
    },
    /** More of the same, whatever has been typed since. */
    viewMore: () => found && getSearch(type, found.searched, found),
    clear() {
      setSearch('');
      setFound(undefined);
    },
  };
}
