import type { MockTestAnalytics } from '@/api/records/analytics';
import { type SectionIndex, sectionIndexes, sections } from '@/common/taskTypes';
import type { TextKey } from '@/localisation';

/*
 * What the analytics of a mock test show: of a full one everything, of a sectional one what has to do with its
 * section.
 */

/** How each section went. A sectional test counts its questions as a whole. */
export function sectionResults(analytics: MockTestAnalytics, section?: SectionIndex) {
  const { sectionWiseAttemptQuestion, totalQuestionSectionWise, totalAttemptQuestion } = analytics;
  return (section === undefined ? sectionIndexes : [section]).map((index) => {
    const { category } = sections[index];
    const [attempted, total] =
      section === undefined
        ? [
            sectionWiseAttemptQuestion[`${category}AttemptQuestion`],
            totalQuestionSectionWise[`${category}_total_question`],
          ]
        : [totalAttemptQuestion, totalQuestionSectionWise.section_total_question];
    return {
      section: index,
      score: analytics.categoryWiseAverageScore[category],
      attempted,
      total,
    };
  });
}
export type SectionResult = ReturnType<typeof sectionResults>[number];

/** "110:20 / 130:00" */
export const totalTime = ({ totalTimeSpentFormat, totalMaxTime }: MockTestAnalytics) =>
  [totalTimeSpentFormat, totalMaxTime.all_max_time || totalMaxTime.section_max_time]
    .filter(Boolean)
    .join(' / ');

/** Sections in whose tasks the student has spent time, by the section of the test. */
const timed: Record<SectionIndex, SectionIndex[]> = {
  0: [0],
  1: [1, 2, 3],
  2: [0, 1, 2, 3],
  3: [0, 3],
};

/** The time taken for each section and the time there was: "30:10/67:00". */
export function sectionTimes(analytics: MockTestAnalytics, section?: SectionIndex) {
  const { sectionWiseTimeSpent: taken, totalMaxTime: most } = analytics;
  const times: Record<SectionIndex, [taken: string, most: string]> = {
    0: [
      taken.speakingTotalTimeSpent,
      section === 0 ? most.section_max_time : most.speaking_max_time,
    ],
    1: [taken.writingTotalTimeSpent, most.writing_max_time || most.speaking_max_time],
    2: [taken.readingTotalTimeSpent, most.reading_max_time],
    3: [taken.notListeningSummarizeTimeSpent, most.listening_max_time],
  };
  return (section === undefined ? sectionIndexes : timed[section])
    .map((index) => ({
      section: index,
      moduleTime: times[index].some(Boolean)
        ? times[index].join('/') + (section === undefined && index < 2 ? '*' : '')
        : '',
      sstTime: index === 3 ? summaryTime(analytics) : '',
    }))
    .filter(({ moduleTime, sstTime }) => moduleTime || sstTime);
}

/** Summarize Spoken Text has a time of its own, where the test has it. */
function summaryTime(analytics: MockTestAnalytics): string {
  const { individualTimeSpentFormat: tasks, sectionWiseTimeSpent, totalMaxTime } = analytics;
  const isTimed =
    tasks.listening_summarize_time_format || tasks.listening_summarize_pte_core_time_format;
  return isTimed && totalMaxTime.sst_max_time
    ? `${sectionWiseTimeSpent.sstTotalTimeSpent}/${totalMaxTime.sst_max_time}`
    : '';
}

/** What has to be said about these times. */
export function footnote(
  analytics: MockTestAnalytics,
  section?: SectionIndex,
): TextKey | undefined {
  if (section === undefined) return 'VEXA_727';
  const isHeard = section === 1 || section === 3;
  return isHeard && summaryTime(analytics) ? 'VEXA_728' : undefined;
}

/** "full mockTest 12" becomes "Full Mock Test 12". */
export function startCase(name: string): string {
  const plain = name
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .normalize('NFC');
  const words = plain.match(/\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|[\p{Lo}\p{M}]+|\p{N}+/gu) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}
