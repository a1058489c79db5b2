import { useEffect, useEffectEvent, useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { type CategoryStatistics, categoryStatistics } from '@/api/records/question';
import { Const } from '@/common/constants';
import { useLatest } from '@/common/latest';
import { useParams } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { Storage } from '@/common/storage';
import { requireOnline } from '@/common/utility/device';
import { useOpenQuestions } from '@/components/questionList/useOpenQuestions';
import { useStudent } from '@/store/student';

import { useSectionMainList } from './useSectionMainList';

type Figures = { index: number; byType: CategoryStatistics['category'] };

/** The section in view, the student's figures in it, and the way to its questions. */
export function useSectionScreen() {
  const all = useSectionMainList();
  const [index, setIndex] = useState(useParams('SectionScreen').index);
  const section = all[index] ?? all[0]!;

  const [figures, setFigures] = useState<Figures>();
  const begin = useLatest();
  const load = useEffectEvent((opened: number) => {
    const isLate = begin();
    const keep = (answer?: { data: CategoryStatistics }) => {
      if (!isLate()) setFigures({ index: opened, byType: answer?.data.category ?? {} });
    };
    void askForFigures(Const.statisticsCategory[opened]).then(keep);
  });
  useEffect(() => load(index), [index]);

  const { open, dialogs } = useOpenQuestions(useHeadsetAdvice());
  return {
    section,
    isLoading: figures?.index !== index,
    rows: section.data.map((row) => ({ ...row, ...figures?.byType[row.type] })),
    /** One section back or on, round and round. */
    step: (by: 1 | -1) => setIndex((index + by + all.length) % all.length),
    open,
    dialogs,
  };
}

async function askForFigures(category?: string) {
  if (!(await requireOnline())) return undefined;
  return ask(EndPoints.getCategoryWiseStatistics, { category }, { read: categoryStatistics });
}

/** Once per sign-in. */
function useHeadsetAdvice() {
  const token = useStudent(({ access_token }) => access_token) ?? '';
  return {
    isDue: async () => token !== runtime.previousToken,
    onRead() {
      runtime.previousToken = token;
      void Storage.setPreviousAccessToken(token);
    },
  };
}
