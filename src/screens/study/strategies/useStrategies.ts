import { useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import {
  type StrategyLanguage,
  strategyLanguages,
  type StrategyVideo,
  strategyVideos,
} from '@/api/records/study';
import { useLoaded } from '@/common/useLoaded';
import type { TextKey } from '@/localisation';
import { useStudent } from '@/store/student';

type Category = { category: string; nameKey: TextKey };

export const sectionCategories: Category[] = [
  { category: 'speaking', nameKey: 'VEXA_98' },
  { category: 'writing', nameKey: 'VEXA_96' },
  { category: 'reading', nameKey: 'VEXA_95' },
  { category: 'listening', nameKey: 'VEXA_97' },
];
/** About the student's form of the exam as a whole. */
const academic: Category = { category: 'other', nameKey: 'VEXA_590' };
const core: Category = { category: 'pte-core', nameKey: 'VEXA_708' };

/** Equal priorities keep the order of the answer. */
export const byPriority = (videos: StrategyVideo[]) =>
  videos.toSorted((a, b) => (a.priority ?? Infinity) - (b.priority ?? Infinity) || 0);

/** The videos of a category in a language: the first one of the list until the student picks another. */
export function useStrategies() {
  const pteMode = useStudent(({ pte_mode }) => pte_mode);
  const categories = [...sectionCategories, pteMode === 0 ? academic : core];
  const [place, setPlace] = useState(0);
  const category = categories[place]?.category;
  const [languages, setLanguages] = useState<StrategyLanguage[]>([]);
  const [picked, setPicked] = useState<StrategyLanguage>();

  const videos = useLoaded(async (tell) => {
    const list = languages.length
      ? languages
      : (await ask(EndPoints.getStrategyLanguageList, null, { read: strategyLanguages, tell }))
          ?.data;
    if (!list) return undefined;
    setLanguages(list);
    const fields = { category, language_id: (picked ?? list[0])?.id ?? null };
    const answer = await ask(EndPoints.strategyVideoList, fields, { read: strategyVideos, tell });
    return answer && { data: byPriority(answer.data) };
  }, `${category} ${picked?.id}`);

  return {
    categories,
    place,
    /** The chosen category loads anew when it is tapped again. */
    choose: (next: number) => (next === place ? void videos.reload() : setPlace(next)),
    languages,
    language: picked ?? languages[0],
    pick: setPicked,
    videos,
  };
}
