import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { totalPracticingCount } from '@/api/records/analytics';
import type { Tell } from '@/common/useLoaded';
import { TotalQuestionPracticeInOneDaySkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';

import { TaskBars } from '../charts/TaskBars';
import { Panel } from '../Panel';

const load = (_days: number, tell: Tell) =>
  ask(EndPoints.analyticsTotalPracticingCount, null, { read: totalPracticingCount, tell });

/** How often the student practised each task in the last 24 hours. */
export function TotalQuestionPracticeInOneDay() {
  const t = useText();
  return (
    <Panel
      title={t('VEXA_721')}
      load={load}
      placeholder={<TotalQuestionPracticeInOneDaySkeleton />}
    >
      {(tasks) => <TaskBars tasks={tasks} />}
    </Panel>
  );
}
