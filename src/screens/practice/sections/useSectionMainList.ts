import { Opacity, sectionColor } from '@/common/palette';
import { offeredTypes, sectionIndexes, sections, toSectionDetail } from '@/common/taskTypes';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

/** The four sections, each with the task types of the student's exam. */
export function useSectionMainList() {
  const theme = useTheme();
  const t = useText();
  const pteMode = useStudent(({ pte_mode }) => pte_mode);
  return sectionIndexes.map((index) => {
    const { nameKey, picture } = sections[index];
    const color = sectionColor(theme, index);
    return {
      name: t(nameKey),
      color,
      backColor: `${color}${Opacity[52]}`,
      image: picture,
      data: offeredTypes(pteMode, index).map(toSectionDetail),
    };
  });
}
