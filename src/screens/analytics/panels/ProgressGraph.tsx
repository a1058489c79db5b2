import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { progressAnalytics } from '@/api/records/analytics';
import type { Tell } from '@/common/useLoaded';
import { StudyPlanAnalyticsSkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';

import { SectionLines } from '../charts/SectionLines';
import { Panel } from '../Panel';

const load = (dayFilter: number, tell: Tell) =>
  ask(EndPoints.analyticsProgressAnalytics, { dayFilter }, { read: progressAnalytics, tell });

/** How many questions the student practised day by day. */
export function ProgressGraph() {
  const t = useText();
  return (
    <Panel
      startsOpen
      title={t('VEXA_717')}
      load={load}
      daysArray={[1, 7, 15, 30]}
      placeholder={<StudyPlanAnalyticsSkeleton />}
    >
      {({ labels, datasets }) => (
        <SectionLines labels={labels} valuesOf={(section) => datasets[section]} />
      )}
    </Panel>
  );
}
