import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { performanceAnalytics } from '@/api/records/analytics';
import { sectionColor } from '@/common/palette';
import { offeredTypes, sectionIndexes, sections } from '@/common/taskTypes';
import { useTheme } from '@/common/theme';
import type { Tell } from '@/common/useLoaded';
import { SectionPanel, useSectionPanels } from '@/components/SectionPanel';
import { PerformanceGraphSkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

import { Panel } from '../Panel';
import { ModuleNameAndPercentage } from '../widgets/ModuleNameAndPercentage';
import { ScoreAndAttemptQuestions } from '../widgets/ScoreAndAttemptQuestions';

const load = (dayFilter: number, tell: Tell) =>
  ask(EndPoints.analyticsPerformanceAnalytics, { dayFilter }, { read: performanceAnalytics, tell });

/** The scores of the student: of each section, then of each task. */
export function PerformanceGraph() {
  const t = useText();
  const theme = useTheme();
  const pteMode = useStudent(({ pte_mode }) => pte_mode);
  const panelOf = useSectionPanels();
  return (
    <Panel
      title={t('VEXA_718')}
      load={load}
      daysArray={[1, 7, 15, 30]}
      placeholder={<PerformanceGraphSkeleton />}
    >
      {({ categoryWise, questionCategoryWise }) => (
        <>
          {sectionIndexes.map((section) => {
            const { score, attemptQuestion, totalQuestion } =
              categoryWise[sections[section].category];
            return (
              <ScoreAndAttemptQuestions
                key={section}
                section={section}
                score={score}
                attempted={attemptQuestion}
                total={totalQuestion}
              />
            );
          })}
          {sectionIndexes.map((section) => (
            <SectionPanel key={section} section={section} {...panelOf(section)}>
              {offeredTypes(pteMode, section).map(({ type, nameKey }) => (
                <ModuleNameAndPercentage
                  key={type}
                  moduleName={t(nameKey)}
                  color={sectionColor(theme, section)}
                  score={questionCategoryWise[sections[section].category][type]?.score ?? 0}
                />
              ))}
            </SectionPanel>
          ))}
        </>
      )}
    </Panel>
  );
}
