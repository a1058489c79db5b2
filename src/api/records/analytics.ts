import {
  anything,
  count,
  dictionary,
  flag,
  list,
  number,
  optional,
  orNothing,
  type Read,
  type Reader,
  record,
  text,
  withDefault,
} from '@/common/read';

import { mockTestStatistics } from './home';
import type { SectionName } from './mocktest';
import { byTask, valuesOf } from './study';

/** Such as "12:30" for a time. */
const words = withDefault(text, '');

/** What did not come counts as a record without entries. */
const orEmpty =
  <T>(read: Reader<T>): Reader<T> =>
  (value) =>
    optional(read)(value) ?? read({});

/** An answer may lack some of these, but not all. */
const withSome =
  <T>(read: Reader<T>, ...names: string[]): Reader<T> =>
  (value) => {
    const given = dictionary(anything)(value);
    if (names.some((name) => given[name] !== undefined)) return read(given);
    throw new TypeError(`The server sent none of ${names.join(', ')}`);
  };

const bySection =
  <T>(read: Reader<T>): Reader<Record<SectionName, T>> =>
  (value) => {
    const { speaking, writing, reading, listening } = dictionary(anything)(value);
    return {
      speaking: read(speaking),
      writing: read(writing),
      reading: read(reading),
      listening: read(listening),
    };
  };

/** A task of which nothing is known is still one of the test's tasks. */
const byMockTask =
  <T>(read: Reader<T>): Reader<Record<string, T>> =>
  (value) =>
    Object.fromEntries(Object.entries(record({})(value)).map(([key, entry]) => [key, read(entry)]));

const byOwnTask = <T>(read: Reader<T>) => orEmpty(byTask(read, 'student_records_'));

/** Each entry keeps its place, which tells its day or task. */
const inPlace =
  <T>(read: Reader<T>): Reader<T[]> =>
  (value) =>
    valuesOf(value).map((entry) => read(entry));

/** How many questions were practised on each day. */
export const progressAnalytics = record({
  labels: inPlace(words),
  datasets: bySection(inPlace(count)),
});
export type ProgressAnalytics = Read<typeof progressAnalytics>;

const performance = record({
  categoryWise: orEmpty(
    bySection(orEmpty(record({ attemptQuestion: count, totalQuestion: count, score: count }))),
  ),
  questionCategoryWise: orEmpty(bySection(byOwnTask(record({ score: count })))),
});
export const performanceAnalytics = orNothing(
  withSome(performance, 'categoryWise', 'questionCategoryWise'),
  performance({}),
);
export type PerformanceAnalytics = Read<typeof performanceAnalytics>;

const planDay = record({
  label: words,
  practiced: orEmpty(bySection(count)),
  total: orEmpty(bySection(count)),
});
/** Empty without a plan. */
export const studyPlanProgress: Reader<Read<typeof planDay>[]> = (value) =>
  list(planDay)(valuesOf(value ?? []));
export type StudyPlanProgress = Read<typeof studyPlanProgress>;

const times = record({
  /** `fillTime` of ten dots show how long a task took. */
  all_questions: byOwnTask(record({ fillTime: count, timeTakenFormat: words })),
  module: orEmpty(bySection(words)),
  totalTime: words,
});
export type AverageTimeSpent = Read<typeof times>;
export const averageTimeSpent = withSome(times, 'all_questions', 'module', 'totalTime');

/** For the panel that shows nothing else. */
export const testsTaken = withSome(mockTestStatistics, 'mock_test_taken', 'section_mock_taken');

const taskCount = record({ x: words, y: count, isHide: flag });
/** How often each task type was practised in the last 24 hours, in the order of the exam. */
export const totalPracticingCount: Reader<Read<typeof taskCount>[]> = (value) =>
  inPlace(taskCount)(value ?? []);
export type TotalPracticingCount = Read<typeof totalPracticingCount>;

/** One finished mock test, full or sectional. */
export const mockTestAnalytics = record({
  mock_test_info: orEmpty(record({ mock_test_name: words })),
  categoryWiseAverageScore: bySection(count),
  overallScore: count,
  sectionWiseAttemptQuestion: orEmpty(
    record({
      speakingAttemptQuestion: count,
      writingAttemptQuestion: count,
      readingAttemptQuestion: count,
      listeningAttemptQuestion: count,
    }),
  ),
  totalQuestionSectionWise: orEmpty(
    record({
      speaking_total_question: count,
      writing_total_question: count,
      reading_total_question: count,
      listening_total_question: count,
      section_total_question: count,
    }),
  ),
  /** In a sectional test. */
  totalAttemptQuestion: count,

  totalTimeSpentFormat: words,
  sectionWiseTimeSpent: orEmpty(
    record({
      speakingTotalTimeSpent: words,
      writingTotalTimeSpent: words,
      readingTotalTimeSpent: words,
      /** Without Summarize Spoken Text, which has its own. */
      notListeningSummarizeTimeSpent: words,
      sstTotalTimeSpent: words,
    }),
  ),
  totalMaxTime: orEmpty(
    record({
      all_max_time: words,
      section_max_time: words,
      speaking_max_time: words,
      writing_max_time: words,
      reading_max_time: words,
      listening_max_time: words,
      sst_max_time: words,
    }),
  ),

  /** By task: `read_aloud_score`, `read_aloud_time_format`, `read_aloud_fill`. */
  individualScore: orEmpty(byMockTask(optional(number))),
  individualTimeSpentFormat: orEmpty(byMockTask(words)),
  fillTime: orEmpty(dictionary(optional(number))),
});
export type MockTestAnalytics = Read<typeof mockTestAnalytics>;
