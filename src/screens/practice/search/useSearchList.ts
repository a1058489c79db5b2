import { sectionColor } from '@/common/palette';
import {
  offeredTypes,
  type SectionIndex,
  sectionIndexes,
  sections,
  type TaskType,
} from '@/common/taskTypes';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

/** What can be searched: the sections, each with the task types of the student's exam. */
export function useSearchList() {
  const theme = useTheme();
  const t = useText();
  const pteMode = useStudent(({ pte_mode }) => pte_mode);
  return {
    CategoryDetail: sectionIndexes.map((categoryIndex) => {
      const { nameKey, icon } = sections[categoryIndex];
      return { categoryIndex, title: t(nameKey), icon, color: sectionColor(theme, categoryIndex) };
    }),
    getSubcategory: (section: SectionIndex): TaskType[] => offeredTypes(pteMode, section),
  };
}
