import { studyPlanDashboard } from '@/api/records/study';
import { questionTypes } from '@/common/taskTypes';

import { buildPlan, isComplete, type PlanTask } from './plan';

const asked = (tasks: PlanTask[] = []) =>
  tasks
    .filter(({ totalCount }) => totalCount)
    .map(({ row, practiceCount, totalCount }) => `${row.type} ${practiceCount}/${totalCount}`);

const past = (record_date: string, practice_count: unknown, total: unknown) => ({
  record_date,
  student: { id: 501 },
  q_reading_mcsa: { practice_count, total },
});

test('each day has the tasks of its first record, counted as numbers', () => {
  const records = [
    past('29-02-2024', '10', '9'),
    past('29-02-2024', 0, 1),
    past('16-02-2024', '2', '11'),
    past('15-02-2024', 1, 1),
    { record_date: '28-02-2024', student: { id: 501 } },
  ];
  const todays_task = {
    q_reading_read_write_blank: { total_practiced_questions: '3', total_daily_target: 3 },
    q_reading_mcsa: { total_practiced_questions: 1, total_daily_target: '1' },
    q_speaking_asq: { total_practiced_questions: null, total_daily_target: 0 },
  };
  for (const date_base_result of [records, { ...records }]) {
    const plan = buildPlan(studyPlanDashboard({ date_base_result, todays_task }), '2024-03-01');
    const signedIn = plan.filter(({ tasks }) => tasks);
    expect(signedIn.map(({ date }) => date)).toEqual(['2024-03-01', '2024-02-29', '2024-02-16']);
    expect(signedIn.map(({ tasks }) => asked(tasks))).toEqual([
      ['q_reading_mcsa 1/1', 'q_reading_read_write_blank 3/3'],
      ['q_reading_mcsa 10/9'],
      ['q_reading_mcsa 2/11'],
    ]);
    expect(signedIn.map(({ tasks = [] }) => isComplete(tasks))).toEqual([true, true, false]);
    expect(plan).toHaveLength(15);
  }
});

test('half an answer is a plan, none is a failure', () => {
  expect(buildPlan(studyPlanDashboard({ todays_task: {} }), '2024-03-01')[0]?.tasks).toHaveLength(
    questionTypes.length,
  );
  expect(
    buildPlan(studyPlanDashboard({ date_base_result: [] }), '2024-03-01')[0]?.tasks,
  ).toBeUndefined();
  for (const nothing of [null, {}, { date_base_result: 'none' }])
    expect(() => studyPlanDashboard(nothing)).toThrow();
});
