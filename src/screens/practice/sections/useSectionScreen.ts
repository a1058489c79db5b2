import { useEffect, useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { categoryStatistics } from '@/api/records/question';
import { Const } from '@/common/constants';
import { useParams } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { Storage } from '@/common/storage';
import { type Tell, useLoaded } from '@/common/useLoaded';
import { useOpenQuestions } from '@/components/questionList/useOpenQuestions';
import { useStudent } from '@/store/student';

import { useSectionMainList } from './useSectionMainList';

/** The section in view, the student's figures in it, and the way to its questions. */
export function useSectionScreen() {
  const all = useSectionMainList();
  const [index, setIndex] = useState(useParams('SectionScreen').index);
  const section = all[index] ?? all[0]!;

  const figures = useLoaded((tell) => loadFigures(index, tell), `${index}`);
  const isSlow = useSlowness(index);
  const { open, dialogs } = useOpenQuestions(useHeadsetAdvice());
  return {
    section,
    figures,
    /** Placeholders stand for the rows. */
    isLoading: figures.isLoading && !isSlow,
    rows: section.data.map((row) => ({
      ...row,
      ...(figures.data && { ...nothingDone, ...figures.data[row.type] }),
    })),
    /** One section back or on, round and round. */
    step: (by: 1 | -1) => setIndex((index + by + all.length) % all.length),
    open,
    dialogs,
  };
}

/** After three seconds students can go on without figures. */
function useSlowness(index: number): boolean {
  const [slow, setSlow] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setSlow(index), 3000);
    return () => clearTimeout(timer);
  }, [index]);
  return slow === index;
}

/** Of a task type that the server does not mention. */
const nothingDone = { practice_count: 0, total: 0 };

async function loadFigures(index: number, tell: Tell) {
  const category = Const.statisticsCategory[index];
  const answer = await ask(
    EndPoints.getCategoryWiseStatistics,
    { category },
    { read: categoryStatistics, tell },
  );
  return answer && { data: answer.data.category };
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
