import { mockTestAnalytics } from '@/api/records/analytics';
import type { SectionIndex } from '@/common/taskTypes';

import { footnote, sectionTimes, startCase } from './report';

const analytics = mockTestAnalytics({
  categoryWiseAverageScore: {},
  sectionWiseTimeSpent: {
    speakingTotalTimeSpent: '30:10',
    writingTotalTimeSpent: '29:00',
    readingTotalTimeSpent: '25:10',
    notListeningSummarizeTimeSpent: '16:00',
    sstTotalTimeSpent: '10:00',
  },
  totalMaxTime: {
    section_max_time: '45:00',
    speaking_max_time: '67:00',
    reading_max_time: '30:00',
    listening_max_time: '33:00',
    sst_max_time: '20:00',
  },
  individualTimeSpentFormat: { listening_summarize_time_format: '10:00' },
});

test.each<[SectionIndex | undefined, string[], string | undefined]>([
  [
    undefined,
    ['30:10/67:00*', '29:00/67:00*', '25:10/30:00', '16:00/33:00 10:00/20:00'],
    'VEXA_727',
  ],
  [0, ['30:10/45:00'], undefined],
  [1, ['29:00/67:00', '25:10/30:00', '16:00/33:00 10:00/20:00'], 'VEXA_728'],
  [2, ['30:10/67:00', '29:00/67:00', '25:10/30:00', '16:00/33:00 10:00/20:00'], undefined],
  [3, ['30:10/67:00', '16:00/33:00 10:00/20:00'], 'VEXA_728'],
])('times of section %p', (section, times, note) => {
  const shown = sectionTimes(analytics, section).map(({ moduleTime, sstTime }) =>
    `${moduleTime} ${sstTime}`.trim(),
  );
  expect(shown).toEqual(times);
  expect(footnote(analytics, section)).toBe(note);
});

test('without Summarize Spoken Text, listening has one time and needs no note', () => {
  const others = { ...analytics, individualTimeSpentFormat: {} };
  expect(sectionTimes(others, 3).map(({ sstTime }) => sstTime)).toEqual(['', '']);
  expect(footnote(others, 3)).toBeUndefined();
});

test('the time of Summarize Spoken Text is shown where listening has no other', () => {
  const { sectionWiseTimeSpent: taken, totalMaxTime: most } = analytics;
  const summaryOnly = {
    ...analytics,
    sectionWiseTimeSpent: { ...taken, notListeningSummarizeTimeSpent: '' },
    totalMaxTime: { ...most, listening_max_time: '' },
  };
  expect(sectionTimes(summaryOnly, 1).at(-1)).toEqual({
    section: 3,
    moduleTime: '',
    sstTime: '10:00/20:00',
  });
});

test.each([
  ['full mockTest 12', 'Full Mock Test 12'],
  ['PTE_core-test 3a: café, students’ choice', 'PTE Core Test 3 A Cafe Students Choice'],
  ['हिन्दी टेस्ट 2', 'हिन्दी टेस्ट 2'],
  ['', ''],
])('%p is shown as %p', (name, shown) => {
  expect(startCase(name)).toBe(shown);
});
