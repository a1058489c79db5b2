import type { MockTestAnalytics } from '@/api/records/analytics';
import { Const } from '@/common/constants';
import { sectionColor } from '@/common/palette';
import { type SectionIndex, sectionIndexes } from '@/common/taskTypes';
import { useTheme } from '@/common/theme';
import { SectionPanel, useSectionPanels } from '@/components/SectionPanel';

import { ModuleNameAndPercentage } from '../widgets/ModuleNameAndPercentage';

type Props = { scores: MockTestAnalytics['individualScore']; section?: SectionIndex };

/** The score of each task. Those of a sectional test stand together, for some belong to other sections. */
export function ModuleWiseScoreAndProgress({ scores, section }: Props) {
  const theme = useTheme();
  const panelOf = useSectionPanels();
  const tasks = Const.mtAndSMTSectionNameAndColor(theme.colors);
  const rows = Object.entries(scores).flatMap(([key, score]) => {
    const task = tasks[key];
    return task ? { key, score, name: task.name, index: task.index } : [];
  });
  const show = (shown: typeof rows) =>
    shown.map(({ key, score, name, index }) => (
      <ModuleNameAndPercentage
        key={key}
        moduleName={name}
        color={sectionColor(theme, index)}
        score={score}
      />
    ));

  if (section !== undefined)
    return (
      <SectionPanel section={section}>
        {show(rows.filter(({ score }) => score !== undefined))}
      </SectionPanel>
    );
  return sectionIndexes.map((index) => (
    <SectionPanel key={index} section={index} {...panelOf(index)}>
      {show(rows.filter((row) => row.index === index))}
    </SectionPanel>
  ));
}
