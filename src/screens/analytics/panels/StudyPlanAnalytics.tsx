import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { studyPlanProgress } from '@/api/records/analytics';
import type { Tell } from '@/common/useLoaded';
import { StudyPlanAnalyticsSkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';

import { SectionLines } from '../charts/SectionLines';
import { Panel } from '../Panel';

const load = (dayFilter: number, tell: Tell) =>
  ask(EndPoints.analyticsStudyPlanAnalytics, { dayFilter }, { read: studyPlanProgress, tell });

/** In per cent, with two decimals; more than the plan wanted is more than 100. */
export const shareOf = (practised: number, total: number): number =>
  total ? Math.round((practised * 10_000) / total) / 100 : 0;

/** How much of the study plan the student has done day by day. */
export function StudyPlanAnalytics() {
  const t = useText();
  return (
    <Panel
      title={t('VEXA_723')}
      load={load}
      daysArray={[7, 14]}
      placeholder={<StudyPlanAnalyticsSkeleton />}
    >
      {(days) => (
        <SectionLines
          labels={days.map(({ label }) => label)}
          valuesOf={(section) =>
            days.map(({ practiced, total }) => shareOf(practiced[section], total[section]))
          }
          top={100}
        />
      )}
    </Panel>
  );
}
