import { scoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';

import { answerBadges } from './answerBadges';

test.each<[TaskCode, object, string]>([
  ['q_speaking_asq', { speech_content: 'Yes' }, ''],
  ['q_speaking_read_aloud', { speaking_score: 58, reading_score: 23 }, 's 58/90, r 90/90'],
  ['q_writing_summarize', { speech_transcript: '{"content":0,"form":0}' }, 'w 0.00/7'],
  ['q_writing_summarize', { speech_transcript: '{"total_words":34}' }, 'w 0/7'],
  ['q_writing_essay', { speech_transcript: 'no JSON' }, 'w 0/15'],
  ['q_writing_email', { speech_transcript: { organization_count: 1.5 } }, 'w 1.50/15'],
  ['q_listening_summarize_pte_core', { speech_transcript: { content: 2 } }, 'sst 2.00/10'],
  ['q_reading_read_write_blank', { reading_score: '3/5' }, 'r 3/5, w 3/5'],
  ['q_listening_highlight_words', { listening_score: '2/4', reading_score: '1/2' }, 'l 2/4, r 1/2'],
])('%s with %j shows "%s"', (type, fields, shown) => {
  const badges = answerBadges(type, scoreRecord({ id: 1, student_id: 1, ...fields }));
  expect(badges.map(({ skill, label }) => `${skill} ${label}`).join(', ')).toBe(shown);
});
