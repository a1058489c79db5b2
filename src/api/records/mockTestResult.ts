import { list, number, optional, type Read, record, text, withDefault } from '@/common/read';

import { scoreFields } from './score';

/** Of 90. */
const scores = {
  overall: withDefault(number, 0),
  speaking: withDefault(number, 0),
  writing: withDefault(number, 0),
  reading: withDefault(number, 0),
  listening: withDefault(number, 0),
};

/** One scored attempt at a test, as the score lists have it. */
export const mockTestResultListItem = record({
  ...scores,
  id: number,
  mock_test_id: number,
  mock_test_name: withDefault(text, ''),
  created_at: withDefault(text, ''),
  /** Of a sectional test. */
  section_type: optional(text),
});
export type MockTestResultListItem = Read<typeof mockTestResultListItem>;

/** One scored answer of a test. */
const mockTestStudentRecord = record({
  ...scoreFields,
  student_id: withDefault(number, 0),
  question_id: optional(number),
  category: withDefault(text, ''),
  questionInfo: optional(
    record({
      question_id: number,
      hash_id: withDefault(text, ''),
      hash_tags: withDefault(text, ''),
      explain_text_british: withDefault(text, ''),
    }),
  ),
  /** 0 while the answer can be given again, 1 when it has been. */
  redo_status: optional(number),
  student_mock_test_result_id: optional(number),
  mock_test_id: optional(number),
});
export type MockTestStudentRecord = Read<typeof mockTestStudentRecord>;

/** Task types with the slugs of their answers, in the order of the test, written out as JSON. */
const sequence = withDefault(text, '');

export const mockTestResultDetail = record({
  /** Without any score, the test is not marked yet. */
  mock_test_result: list(
    record({
      overall: optional(number),
      speaking: optional(number),
      writing: optional(number),
      reading: optional(number),
      listening: optional(number),
      id: number,
      created_at: withDefault(text, ''),
    }),
  ),
  mock_test_detail: withDefault(
    list(
      record({
        mock_test_name: withDefault(text, ''),
        sequence_part_1: sequence,
        sequence_part_2: sequence,
        sequence_part_3: sequence,
        sequence_part_4: sequence,
        section_type: optional(text),
      }),
    ),
    [],
  ),
  mock_test_student_records: withDefault(list(mockTestStudentRecord), []),
});
export type MockTestResultDetail = Read<typeof mockTestResultDetail>;

export const sharedScore = record({ share_url: text });
