import { scoreRecord } from '@/api/records/score';
import { describeType, rowOf, type TaskCode } from '@/common/taskTypes';

import { redoPayload } from './redoPayload';

test.each<[TaskCode, object, payload: object]>([
  ['q_reading_reorder', {}, { category: 'reading' }],
  [
    'q_writing_essay',
    { speech_transcript: '{"language_pref":0}' },
    { category: 'writing', recordLimit: 1200, language_pref: 0 },
  ],
  [
    'q_listening_write_dictation',
    { language_pref: 1 },
    { category: 'listening', countDown: 600, language_pref: 1 },
  ],
  [
    'q_listening_summarize_pte_core',
    { speech_transcript: { language_pref: 1 } },
    { category: 'listening', countDown: 480, language_pref: 1 },
  ],
])('%s is asked again with its own time and English', (type, fields, payload) => {
  const test = { student_mt_result_id: 3, mock_test_id: 4, mockTestName: 'Full Mock Test 12' };
  const response = scoreRecord({
    id: 9,
    student_id: 1,
    sub_category: 'slug',
    questionInfo: { question_id: 512 },
    ...fields,
  });
  expect(redoPayload({ ...test, response, modalName: describeType(rowOf(type)) })).toEqual({
    ...test,
    ...payload,
    question_id: 512,
    question_type: type,
    sub_category: 'slug',
    mock_id: 9,
  });
});
