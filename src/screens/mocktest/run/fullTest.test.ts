import { mockTestData } from '@/api/records/mocktest';

import { currentPart } from './fullTest';
import { placeFrom } from './testTasks';

/** Questions 11, 12 … 17; nobody knows the type of question 12. */
const info = {
  sequence_part_1: { speaking_time: '30', q_speaking_asq: 'asq', q_new: 'new' },
  sequence_part_2: { q_writing_essay: 'writing-essay', q_speaking_asq: 'asq' },
  sequence_part_3: { q_reading_mcsa: 'reading-mcsa', q_reading_mcma: 'reading-mcma' },
  sequence_part_4: [],
  question_list: {
    q_writing_essay: [[{ question_id: 13 }], [{ question_id: 14 }]],
    q_speaking_asq: [[{ question_id: 11 }]],
    q_new: [[{ question_id: 12 }]],
    q_reading_mcma: [[{ question_id: 16 }, { question_id: 17 }]],
    q_reading_mcsa: [[{ question_id: 15 }]],
  },
  mock_test_timing: { bulk: 3000, readingTime: '1800' },
};
const load = (attempt: object) =>
  currentPart(mockTestData({ studentMockTestResult: { id: 1, ...attempt }, mockTestInfo: info }));

test.each([
  ['a new attempt', {}, 'part-1', 3000, 11],
  ['without a readable place', { part_1_save_question: 'x' }, 'part-1', 3000, 11],
  ['the first place', { part_1_save_question: 1 }, 'part-1', 3000, 11],
  ['a place that cannot be shown', { part_1_save_question: 2 }, 'part-1', 3000, 13],
  ['a place beyond the end', { part_1_save_question: 9 }, 'part-1', 3000, 14],
  ['the next part', { is_part_1_complete: true, part_1_save_question: 4 }, 'part-2', 1800, 15],
  ['a place as text', { is_part_1_complete: 1, part_2_save_question: '3' }, 'part-2', 1800, 17],
  ['no tasks', { is_part_1_complete: 1, is_part_2_complete: 1 }, 'part-3', 3000, undefined],
])('a full test goes on: %s', (_, attempt, current_part, budget, question) => {
  const part = load(attempt);
  expect(part).toMatchObject({ current_part, budget });
  expect(part?.place === undefined ? undefined : part.tasks[part.place]?.question_id).toBe(
    question,
  );
});

test('a full test keeps its places, whatever they hold, and ends after its third part', () => {
  const { tasks = [] } = load({}) ?? {};
  expect(tasks.map((task) => task?.question_id)).toEqual([11, undefined, 13, 14]);
  expect(tasks[2]).toMatchObject({ category: 'speaking', countDown: 1200 });
  expect([0, 1, 3, 4].map((from) => placeFrom(tasks, from))).toEqual([0, 2, 3, undefined]);
  expect(load({ is_part_1_complete: 1, is_part_2_complete: 1, is_part_3_complete: 1 })).toBe(
    undefined,
  );
});
