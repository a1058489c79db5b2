import dayjs from 'dayjs';

import type { StudyPlanDashboard, StudyPlanDayRecord } from '@/api/records/study';
import { questionTypes, type TaskType } from '@/common/taskTypes';

export type PlanTask = { row: TaskType; practiceCount: number; totalCount: number };

export type PlanDay = {
  /** "YYYY-MM-DD". */
  date: string;
  /** Missing for a past day on which the student did not sign in. */
  tasks?: PlanTask[];
};

const PAST_DAYS = 14;

/** The plan lists the reading tasks in an order of its own. */
const planned = questionTypes.toSorted((a, b) =>
  a.activeIndex === 2 && b.activeIndex === 2 ? a.sub_category_id - b.sub_category_id : 0,
);

const pastTasks = (day: StudyPlanDayRecord): PlanTask[] =>
  planned.map((row) => {
    const { practice_count = 0, total = 0 } = day[row.type] ?? {};
    return { row, practiceCount: practice_count, totalCount: total };
  });

const todaysTasks = (tasks: NonNullable<StudyPlanDashboard['todays_task']>): PlanTask[] =>
  planned.map((row) => {
    const { total_practiced_questions = 0, total_daily_target = 0 } = tasks[row.type] ?? {};
    return { row, practiceCount: total_practiced_questions, totalCount: total_daily_target };
  });

/** Today and the two weeks before it, backwards. */
export function buildPlan(
  { date_base_result = [], todays_task }: StudyPlanDashboard,
  today: string,
): PlanDay[] {
  const dateOf = (daysAgo: number) => dayjs(today).subtract(daysAgo, 'day');
  // A record without any task is none.
  const records = date_base_result.filter((record) => planned.some(({ type }) => record[type]));
  const past = Array.from({ length: PAST_DAYS }, (_, place) => {
    const day = dateOf(place + 1);
    const found = records.find(({ record_date }) => record_date === day.format('DD-MM-YYYY'));
    return { date: day.format('YYYY-MM-DD'), tasks: found && pastTasks(found) };
  });
  return [{ date: today, tasks: todays_task && todaysTasks(todays_task) }, ...past];
}

export const isComplete = (tasks: PlanTask[]) =>
  tasks.every(({ practiceCount, totalCount }) => practiceCount >= totalCount);
