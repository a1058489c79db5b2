import { scoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';

import { scoreBadges } from './scoreBadges';

const heardWell = { speech_content: 'Yes', speech_pronunciation: '5 out of 5' };

test.each<[TaskCode, object, string]>([
  ['q_speaking_read_aloud', { speaking_score: 65, reading_score: 12 }, 's 65/90, r 47/90'],
  ['q_speaking_retell', { speaking_score: '65', listening_score: 5 }, 's 65/90, l 38/90'],
  ['q_speaking_repeat_sentence', { listening_score: 'none' }, 's 0/90, l 0/90'],
  ['q_speaking_asq', { ...heardWell, speech_fluency: '4 out of 5' }, 's 1/1, l 1/1'],
  ['q_speaking_asq', { ...heardWell, speech_fluency: '0 out of 5' }, 's 0/1, l 1/1'],
  ['q_speaking_asq', heardWell, 's 0/1, l 1/1'],
  ['q_speaking_asq', { ...heardWell, speech_content: 'No' }, 's 0/1, l 0/1'],
  [
    'q_writing_summarize',
    {
      speech_transcript: '{"content":2,"grammer_count":1.5,"vocab_range":2,"form":1,"paragraph":2}',
    },
    'sc 6.50/7.00',
  ],
  [
    'q_writing_email',
    { speech_transcript: { email_count: 2, organization_count: 1 } },
    'sc 3.00/15.00',
  ],
  ['q_writing_essay', {}, 'sc 0/15.00'],
  ['q_writing_essay', { speech_transcript: { content: 10 } }, 'sc 10.00/15.00'],
  ['q_listening_summarize', { speech_transcript: { content: 2 } }, 'sc 2.00/10.0'],
  ['q_reading_read_write_blank', { reading_score: '3/5' }, 'r 3/5, w 3/5'],
  ['q_reading_mcsa', { reading_score: 3 }, 'r 3/0'],
  ['q_reading_reorder', {}, 'r 0/0'],
  ['q_listening_fill_blank', { listening_score: '2/4', reading_score: '1/2' }, 'l 2/4, w 1/2'],
])('%s with %j shows %s', (type, fields, shown) => {
  const badges = scoreBadges(type, scoreRecord({ id: 1, student_id: 1, ...fields }));
  expect(badges.map(({ skill, got, total }) => `${skill} ${got}/${total}`).join(', ')).toBe(shown);
});
