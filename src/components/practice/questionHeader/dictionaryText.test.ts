import type { QuestionAnswer } from '@/api/records/question';
import type { TaskCode } from '@/common/taskTypes';

import { dictionaryText, toPieces, wordOf } from './dictionaryText';

const answers = (...texts: string[]): QuestionAnswer[] =>
  texts.map((anstext) => ({ anstext, anscheck: 0 }));

const nothing = { qtext: '', explain_text: '', answer: '', transcript: '', answers: answers() };
const qtext = '<p>Tides <strong>rise</strong> twice.</p><p>The moon pulls.</p>';

test.each<[TaskCode, Partial<typeof nothing>, string]>([
  ['q_writing_essay', { qtext: '<p>Is it so?</p>' }, '\nIs it so?\n'],
  ['q_listening_write_dictation', { explain_text: '<p>Tides rise.</p>' }, 'Tides rise.'],
  ['q_speaking_repeat_sentence', { qtext: '<p></p>', answer: 'Tides rise.' }, 'Tides rise.'],
  ['q_listening_fill_blank', { qtext }, 'Tides rise twice.\n\nThe moon pulls.'],
  ['q_speaking_asq', { transcript: 'What is ice? ', answer: 'Water' }, 'What is ice? Water'],
  [
    'q_listening_mcma',
    { explain_text: 'Tides', answers: answers('  A\nmoon', 'The sun') },
    'Tides\nA moon\nThe sun',
  ],
  [
    'q_reading_read_write_blank',
    {
      qtext: '<p>Tides [[options]] and fall</p><p>The [[options]] pulls [[options]]</p>',
      answers: answers('rise', 'moon'),
    },
    'Tides rise and fall\n\nThe moon pulls ',
  ],
])('the dictionary shows the words of %s', (type, question, expected) => {
  expect(dictionaryText(type, { ...nothing, ...question })).toBe(expected);
});

test('a text falls into words and line breaks', () => {
  expect(toPieces(' <p>Two tides,\n\na day</p> ')).toEqual([
    'Two',
    'tides,',
    '\n',
    '',
    '\n',
    'a',
    'day',
  ]);
});

test.each([
  ['(well-known),', 'well-known'],
  ['moon’s', 'moon'],
  ['–', ''],
  ['2nd', 'nd'],
])('a tap on %s looks up "%s"', (piece, word) => {
  expect(wordOf(piece)).toBe(word);
});
