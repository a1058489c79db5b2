import {
  anything,
  dictionary,
  flag,
  list,
  number,
  optional,
  type Read,
  record,
  text,
  withDefault,
} from '../read';

export type SectionName = 'speaking' | 'writing' | 'reading' | 'listening';

const listItem = {
  id: number,
  mock_test_name: withDefault(text, ''),
  total_question: withDefault(number, 0),
  /** Separated by commas. */
  mock_test_tag: withDefault(text, ''),
  created_at: withDefault(text, ''),
  mock_test_done: flag,
  /** The student has begun this test and can go on. */
  mock_test_resume: flag,
};

export const mockTestListItem = record({
  ...listItem,
  name: withDefault(text, ''),
  /** 1 for a test that the student put together. */
  cyo_status: withDefault(number, 0),
  mts_cyo_name: withDefault(text, ''),
});
export type MockTestListItem = Read<typeof mockTestListItem>;

export const sectionalMockTestListItem = record({
  ...listItem,
  section_type: text as (value: unknown) => SectionName,
  /** Minutes. */
  total_time: withDefault(number, 0),
});
export type SectionalMockTestListItem = Read<typeof sectionalMockTestListItem>;

/** The student's attempt. Flags are 0 or 1; places and times come as texts or numbers, or not at all. */
export const studentMockTestResult = record({
  id: number,
  is_requirement_complete: withDefault(number, 0),
  test_resume: withDefault(number, 0),
  /** "en-US" or "en-GB". */
  writing_language: optional(text),
  is_part_1_complete: withDefault(number, 0),
  is_part_2_complete: withDefault(number, 0),
  is_part_3_complete: withDefault(number, 0),
  part_1_save_question: optional(number),
  part_2_save_question: optional(number),
  part_3_save_question: optional(number),
  part_1_save_time: optional(text),
  part_2_save_time: optional(text),
  part_3_save_time: optional(text),
  hasIntro: flag,
  is_complete: withDefault(number, 0),
  /** Sections of a sectional test that are over. */
  speaking: withDefault(number, 0),
  writing: withDefault(number, 0),
  reading: withDefault(number, 0),
  listening: withDefault(number, 0),
  save_question: optional(number),
  save_time: optional(text),
});
export type StudentMockTestResult = Read<typeof studentMockTestResult>;

/** Task types in the order of the test, each with the slug under which its answers are sent. */
const sequence = withDefault(dictionary(text), {});

export const mockTestInfo = record({
  sequence_part_1: sequence,
  sequence_part_2: sequence,
  sequence_part_3: sequence,
  sequence_part_4: sequence,
  /** Groups of questions by task type. */
  question_list: withDefault(dictionary(list(list(anything))), {}),
  /** Tasks of the part or section that is current. */
  total_question: withDefault(number, 0),
  /** Seconds by budget. */
  mock_test_timing: withDefault(dictionary(withDefault(number, 0)), {}),
  section_type: optional(text),
});
export type MockTestInfo = Read<typeof mockTestInfo>;

/** A loaded test. */
export const mockTestData = record({
  studentMockTestResult,
  mockTestInfo,
});
export type MockTestData = Read<typeof mockTestData>;
