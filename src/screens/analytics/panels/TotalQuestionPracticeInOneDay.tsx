import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { totalPracticingCount } from '@/api/records/analytics';
import { TotalQuestionPracticeInOneDaySkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';

import { TaskBars } from '../charts/TaskBars';
import { Panel } from '../Panel';

const load = () =>
  ask(EndPoints.analyticsTotalPracticingCount, null, { read: totalPracticingCount });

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
