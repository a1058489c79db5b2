import { scoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';

import { isIrrelevant } from './spokenAnswer';

const spoken = { speaking_score: 40, listening_score: 5 };
const practice = false;
const mockTest = true;

test.each<[irrelevant: boolean, TaskCode, isFromScoreReport: boolean, fields: object]>([
  [true, 'q_speaking_describe_image', practice, { speaking_score: 0 }],
  [true, 'q_speaking_describe_image', practice, { speaking_score: null }],
  [true, 'q_speaking_retell', practice, { speaking_score: '0', listening_score: '' }],
  [false, 'q_speaking_retell', practice, { speaking_score: 0, listening_score: 1 }],
  [false, 'q_speaking_retell', practice, { speaking_score: 0 }],
  [false, 'q_speaking_describe_image', practice, {}],
  [true, 'q_speaking_respond_to_situation', mockTest, spoken],
  [true, 'q_speaking_retell', mockTest, { ...spoken, result: '20-14' }],
  [true, 'q_speaking_describe_image', mockTest, { ...spoken, result: '14' }],
  [false, 'q_speaking_retell', mockTest, { ...spoken, result: '3-15' }],
  [false, 'q_speaking_retell', mockTest, { ...spoken, result: '20-' }],
  [false, 'q_speaking_read_aloud', mockTest, { speaking_score: 0, listening_score: 0 }],
])('irrelevant: %s for %s (mock test: %s) with %j', (expected, type, isFromScoreReport, fields) => {
  const score = scoreRecord({ id: 1, student_id: 1, ...fields });
  expect(isIrrelevant(type, score, isFromScoreReport)).toBe(expected);
});
