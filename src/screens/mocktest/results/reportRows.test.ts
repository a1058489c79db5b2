import { mockTestResultDetail } from '@/api/records/mockTestResult';

import { rowsOf } from './reportRows';

const detail = (sequence_part_3: string) =>
  mockTestResultDetail({
    mock_test_result: [{ id: 7 }],
    mock_test_detail: [
      {
        sequence_part_1: '{"q_speaking_asq":"asq","q_speaking_read_aloud":"read-aloud"}',
        sequence_part_3,
      },
    ],
    mock_test_student_records: [
      ['reading', 'reading-mcsa'],
      ['listening', 'listening-hiw'],
      ['speaking', 'read-aloud'],
      ['speaking', 'intro'],
      ['speaking', 'asq'],
      ['reading', 'reading-mcma'],
      ['reading', 'a-new-task'],
      ['grammar', 'tenses'],
      ['reading', 'reading-mcma'],
    ].map(([category, sub_category], id) => ({ id, category, sub_category })),
  });

const times =
  '{"reading_time":"1800","q_reading_mcma":"reading-mcma","q_reading_mcsa":"reading-mcsa"}';

test.each([
  ['in the order of its tasks, unknown ones first', 'full', times, [[4, 2], [], [6, 5, 8, 0], [1]]],
  ['as they came when the order makes no sense', 'full', 'null}', [[4, 2], [], [0, 5, 6, 8], [1]]],
  ['section by section in one list', 'sectional', times, [[7, 2, 4, 0, 5, 6, 8, 1]]],
] as const)('answers stand %s', (_, kind, sequence, expected) => {
  const rows = rowsOf(kind, detail(sequence));
  expect(rows.map((tab) => tab.map(({ id }) => id))).toEqual(expected);
});

test('an answer that nobody can read takes no report down', () => {
  const { mock_test_student_records: records } = mockTestResultDetail({
    mock_test_result: [{ id: 7 }],
    mock_test_student_records: [null, { id: 1, speech_transcript: '{"content":' }, { id: 'x' }],
  });
  expect(records.map(({ id }) => id)).toEqual([1]);
});
