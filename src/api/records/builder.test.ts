import { list } from '@/common/read';

import { cyoPattern } from './builder';

const empty = { sequence_part_2: '{}', sequence_part_3: '[]', sequence_part_4: 'null' };
const short = {
  id: '5',
  cyo_name: 'Short',
  q_speaking_asq: { questions: '2' },
  q_speaking_read_aloud: { questions: '' },
  q_writing_essay: { questions: 3 },
  ...empty,
  sequence_part_1: '{"q_speaking_read_aloud":"a","time":"30","q_speaking_asq":"b","q_new":"c"}',
};

test('a pattern has the task types of its own sections, in the order of their counts', () => {
  const { tasks } = cyoPattern({ ...short, sequence_part_4: '{"q_listening_mcsa":"d"}' });
  expect(tasks).toEqual([
    { type: 'q_speaking_asq', sectionIndex: 0, questions: 2, isHide: false },
    { type: 'q_speaking_read_aloud', sectionIndex: 0, questions: 0, isHide: false },
    { type: 'q_listening_mcsa', sectionIndex: 3, questions: 0, isHide: false },
  ]);
});

test('a pattern whose sections cannot be read is left out, and the others stay', () => {
  const broken = [
    { ...short, sequence_part_1: '{"q_' },
    { ...short, sequence_part_2: undefined },
  ];
  expect(list(cyoPattern)([...broken, short]).map(({ id }) => id)).toEqual([5]);
});
