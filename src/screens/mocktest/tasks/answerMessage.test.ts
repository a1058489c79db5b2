import { mockTestData } from '@/api/records/mocktest';
import { questionDetail } from '@/api/records/question';
import { runtime } from '@/common/runtime';
import { userData } from '@/common/student';
import type { TaskCode } from '@/common/taskTypes';
import { store } from '@/store';
import { Auth } from '@/store/auth';
import { MockTest } from '@/store/mockTest';
import { SectionalMocktest } from '@/store/sectionalMocktest';

import { toMessage } from './answerMessage';

const mockTestInfo = {
  sequence_part_1: [],
  sequence_part_2: [],
  sequence_part_3: [],
  sequence_part_4: [],
  question_list: {},
};
const attempt = (id: number, writing_language: string) =>
  mockTestData({ studentMockTestResult: { id, writing_language }, mockTestInfo });

type Case = [
  type: TaskCode,
  exam: 'academic' | 'core',
  test: 'full' | 'sectional',
  path: string,
  sub_category: string,
  language_pref: '0' | '1' | 'none',
];

const answer = { given: '' };

test.each<Case>([
  ['q_speaking_read_aloud', 'academic', 'full', 'mocktest', 'read-aloud', 'none'],
  ['q_speaking_read_aloud', 'core', 'sectional', 'PtecoreSectionMt', 'read-aloud', 'none'],
  ['q_speaking_retell', 'core', 'full', 'mocktest', 'retell', 'none'],
  [
    'q_speaking_respond_to_situation',
    'academic',
    'sectional',
    'PtecoreSectionMt',
    'respond-to-situation',
    'none',
  ],
  ['q_writing_summarize', 'core', 'full', 'PtecoreMockTest', 'writing-summarize-pte-core', '1'],
  ['q_writing_summarize_pte_core', 'academic', 'full', 'mocktest', 'writing-summarize', '1'],
  ['q_writing_essay', 'core', 'sectional', 'sectionMt', 'writing-essay', '0'],
  [
    'q_reading_read_write_blank',
    'core',
    'full',
    'PtecoreMockTest',
    'read-write-blank-pte-core',
    'none',
  ],
  ['q_listening_hc_summary', 'core', 'full', 'PtecoreMockTest', 'listening-hcs', '1'],
  ['q_listening_highlight_words', 'academic', 'full', 'mocktest', 'listening-hiw', 'none'],
  ['q_listening_fill_blank', 'academic', 'full', 'mocktest', 'listening-fill-blank', 'none'],
])('%s, %s, in a %s test', (type, exam, kind, folder, sub_category, language_pref) => {
  store.dispatch(Auth.actions.updateUserData({ pte_mode: exam === 'core' ? 1 : 0 }));
  store.dispatch(MockTest.actions.setIsMocktest(kind === 'full'));
  store.dispatch(MockTest.actions.updateMockTestData(attempt(1, 'en-US')));
  store.dispatch(SectionalMocktest.actions.updateSectionalMockTestData(attempt(2, 'en-GB')));
  const questionData = questionDetail({ question_id: 5 });

  const { path, fields } = toMessage(type, { questionData, index: 0, isFromRedo: false }, answer);
  expect(path).toBe(`${folder}/submitAnswer`);
  expect(fields).toMatchObject({
    sub_category,
    question_position: 1,
    student_mt_result_id: kind === 'full' ? 1 : 2,
  });
  expect(fields.language_pref ?? 'none').toBe(language_pref);
});

test('an answer that is given again takes the place of the scored one', () => {
  const scored = { mock_id: 9, mock_test_id: 3, student_mt_result_id: 4, language_pref: 0 };
  const questionData = { ...questionDetail({ question_id: 5 }), ...scored };
  const again = { questionData, index: 0, isFromRedo: true };
  const { fields } = toMessage('q_listening_fill_blank', again, answer);
  expect(fields).toMatchObject({
    id: 9,
    mock_test_id: 3,
    student_mt_result_id: 4,
    language_pref: 0,
  });
  expect(fields).not.toHaveProperty('question_position');
});

test('a student whom only the phone knows takes the test of the right exam', () => {
  store.dispatch(Auth.actions.clearData());
  const student = userData({ student_id: 1, access_token: 'token', pte_mode: 1 });
  jest.replaceProperty(runtime, 'userData', student);
  const place = { questionData: questionDetail({ question_id: 5 }), index: 0, isFromRedo: false };
  const { path, fields } = toMessage('q_writing_summarize', place, answer);
  expect(path).toMatch('Ptecore');
  expect(fields.sub_category).toBe('writing-summarize-pte-core');
});
