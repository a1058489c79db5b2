import type { MockTestAnalytics } from '../src/api/records/analytics.ts';
import { taskTable } from '../src/common/taskTable.ts';
import { bySection, clockTime, sum } from './analytics.ts';
import type { Attempt } from './mockAttempts.ts';

/** What the student did for each task of the test. */
function tasksOf({ test, answers }: Attempt) {
  return taskTable.flatMap((row) => {
    const asked = test.questions.filter(({ type }) => type === row.type);
    const given = asked.filter(({ id }) => answers.has(id));
    const seconds = sum(given.map(({ id, words }) => 40 + ((id * 7 + words) % 90)));
    const scores = given.map(
      ({ id }) => answers.get(id)?.marks.speaking_90 ?? 25 + ((id * 13) % 60),
    );
    return asked.length
      ? {
          section: row.activeIndex,
          /** How the analytics name it. */
          stem: row.score_sub_category.replaceAll('-', '_'),
          asked: asked.length,
          given: given.length,
          seconds,
          score: Math.round(sum(scores) / (scores.length || 1)),
        }
      : [];
  });
}
type Task = ReturnType<typeof tasksOf>[number];

const total = (tasks: Task[], what: 'asked' | 'given' | 'seconds' | 'score') =>
  sum(tasks.map((task) => task[what]));
const average = (tasks: Task[]) => Math.round(total(tasks, 'score') / (tasks.length || 1));
const timeOf = (tasks: Task[]) => clockTime(total(tasks, 'seconds'));

/** How a finished test went. */
export function mockAnalyticsOf(attempt: Attempt): MockTestAnalytics {
  const { name, section } = attempt.test;
  const tasks = tasksOf(attempt);
  const of = bySection((_, index) => tasks.filter((task) => task.section === index));
  const isSummary = ({ stem }: Task) => stem.startsWith('listening_summarize');
  const longest = Math.max(...tasks.map(({ seconds }) => seconds), 1);
  const byStem = <Value>(end: string, value: (task: Task) => Value) =>
    Object.fromEntries(tasks.map((task) => [`${task.stem}_${end}`, value(task)]));
  return {
    mock_test_info: { mock_test_name: name },
    categoryWiseAverageScore: bySection((each) =>
      // What counts for the section of a sectional test comes from all sections.
      average(each === section ? tasks : of[each]),
    ),
    overallScore: average(tasks),
    totalAttemptQuestion: total(tasks, 'given'),
    sectionWiseAttemptQuestion: {
      speakingAttemptQuestion: total(of.speaking, 'given'),
      writingAttemptQuestion: total(of.writing, 'given'),
      readingAttemptQuestion: total(of.reading, 'given'),
      listeningAttemptQuestion: total(of.listening, 'given'),
    },
    totalQuestionSectionWise: {
      speaking_total_question: total(of.speaking, 'asked'),
      writing_total_question: total(of.writing, 'asked'),
      reading_total_question: total(of.reading, 'asked'),
      listening_total_question: total(of.listening, 'asked'),
      section_total_question: total(tasks, 'asked'),
    },
    totalTimeSpentFormat: timeOf(tasks),
    totalMaxTime: {
      all_max_time: section ? '' : '120:00',
      section_max_time: '30:00',
      speaking_max_time: '67:00',
      writing_max_time: section ? '' : '67:00',
      reading_max_time: '30:00',
      listening_max_time: '33:00',
      sst_max_time: '20:00',
    },
    sectionWiseTimeSpent: {
      speakingTotalTimeSpent: timeOf(of.speaking),
      writingTotalTimeSpent: timeOf(of.writing),
      readingTotalTimeSpent: timeOf(of.reading),
      notListeningSummarizeTimeSpent: timeOf(of.listening.filter((task) => !isSummary(task))),
      sstTotalTimeSpent: timeOf(of.listening.filter(isSummary)),
    },
    individualScore: byStem('score', ({ score }) => score),
    individualTimeSpentFormat: byStem('time_format', ({ seconds }) => clockTime(seconds)),
    fillTime: byStem('fill', ({ seconds }) => Math.ceil((seconds / longest) * 10)),
  };
}
