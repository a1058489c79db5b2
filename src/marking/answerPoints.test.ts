import { scoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';

import { readPoints } from './answerPoints';

test.each<[TaskCode, object, string]>([
  ['q_speaking_read_aloud', { speaking_90: 52, speaking_score: 4, reading_23: 6 }, '52/90 23/90'],
  [
    'q_speaking_read_aloud',
    { speaking_90: 0, speaking_score: 4, reading_23: '0', reading_score: 23 },
    '4/90 90/90',
  ],
  ['q_writing_summarize', { speech_transcript: { content: 1.1, form: 2.2 } }, '3.3/7'],
  ['q_writing_email', { speech_transcript: { organization_count: 1, general_range: 2 } }, '1/15'],
  ['q_writing_email', { speech_transcript: { content: 3, general_range: 2 } }, '5/15'],
  ['q_listening_summarize', {}, '0/10'],
  ['q_reading_read_write_blank', { reading_score: '3/5', writing_score: '2/5' }, '3/5 2/5'],
  ['q_listening_fill_blank', { reading_23: '4/8', reading_score: '2/8' }, '0/0 4/8'],
  ['q_listening_write_dictation', { listening_score: '0/4', reading_23: '0/2' }, '0/4 0/2'],
])('the points of %s with %j are %s', (type, fields, shown) => {
  const points = readPoints(type, scoreRecord({ id: 1, student_id: 1, ...fields }));
  expect(points.map(({ got, total }) => `${got}/${total}`).join(' ')).toBe(shown);
});
