import { mockTestInfo, type SectionName } from '@/api/records/mocktest';

import { budgetOf, nextSection, sectionLabel, sectionStarts, tasksOf } from './sectionalTest';

/** Nobody knows the type of the first writing question. */
const info = mockTestInfo({
  sequence_part_1: [],
  sequence_part_2: {},
  sequence_part_3: {
    total_time: '60',
    q_speaking_read_aloud: 'read-aloud',
    q_writing_new: 'new',
    q_writing_summarize: 'writing-summarize',
    q_listening_highlight_words: 'listening-hiw',
  },
  sequence_part_4: {},
  question_list: {
    q_speaking_read_aloud: [[{ question_id: 1 }], [{ question_id: 2 }]],
    q_writing_new: [[{ question_id: 3 }]],
    q_writing_summarize: [[{ question_id: 4 }]],
    q_listening_highlight_words: [[{ question_id: 5 }]],
  },
  mock_test_timing: { bulk: 1, speakingTime: 2, writingTime: 3, readingTime: 4, listeningTime: 5 },
});

test('a section begins with the first task that can be shown', () => {
  const starts = sectionStarts(tasksOf(info, 'reading'));
  expect(starts).toEqual({ writing: 3, listening: 4 });
  expect([0, 1, 3, 4].map((index) => nextSection(starts, index))).toEqual([3, 3, 4, undefined]);
});

test.each<[SectionName, SectionName, string, number]>([
  ['speaking', 'speaking', 'Sec#1', 1],
  ['writing', 'writing', 'Sec#1', 3],
  ['writing', 'listening', 'Sec#3', 5],
  ['writing', 'speaking', '', 0],
  ['reading', 'reading', 'Sec#3', 4],
  ['listening', 'speaking', 'Sec#1', 2],
  ['listening', 'listening', 'Sec#2', 5],
])('in a %s test, %s is %s and has its own time', (kind, section, label, budget) => {
  expect([sectionLabel(kind, section), budgetOf(info, kind, section)]).toEqual([label, budget]);
});
