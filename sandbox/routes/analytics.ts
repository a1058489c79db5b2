import { paths } from '../../src/api/paths.ts';
import type {
  AverageTimeSpent,
  MockTestAnalytics,
  PerformanceAnalytics,
  ProgressAnalytics,
  StudyPlanProgress,
  TotalPracticingCount,
} from '../../src/api/records/analytics.ts';
import { lastDayOf, performanceOf, planProgressOf, progressOf, timeSpentOf } from '../analytics.ts';
import { failure, success } from '../answers.ts';
import { type Calls, json, mockTestCall } from '../calls.ts';
import { number } from '../fields.ts';
import { mockAnalyticsOf } from '../mockAnalytics.ts';
import { findAttempt, historyOf } from '../mockAttempts.ts';

const days = { dayFilter: number };

const ofMockTest = json({ student_mt_result_id: number }, (fields, student, state) => {
  const attempt = findAttempt(fields.student_mt_result_id, historyOf(student, state));
  return attempt?.isFinished
    ? success<MockTestAnalytics>(mockAnalyticsOf(attempt))
    : failure('This test was never finished');
});

export const analyticsCalls: Calls = {
  [paths.analyticsProgressAnalytics]: json(days, ({ dayFilter }, student) =>
    success<ProgressAnalytics>(progressOf(student, dayFilter)),
  ),
  [paths.analyticsPerformanceAnalytics]: json(days, ({ dayFilter }, student) =>
    success<PerformanceAnalytics>(performanceOf(student, dayFilter)),
  ),
  [paths.analyticsStudyPlanAnalytics]: json(days, ({ dayFilter }, student) =>
    success<StudyPlanProgress | null>(planProgressOf(student, dayFilter)),
  ),
  /** These stand beside the data, not in them. */
  [paths.analyticsAverageTimeSpent]: json(days, ({ dayFilter }, student) => {
    const times: AverageTimeSpent = timeSpentOf(student, dayFilter);
    return { ...success(null), ...times };
  }),
  [paths.analyticsTotalPracticingCount]: json({}, (_, student) =>
    success<TotalPracticingCount>(lastDayOf(student)),
  ),
  ...mockTestCall('full', 'analytics', ofMockTest),
  ...mockTestCall('sectional', 'analytics', ofMockTest),
};
