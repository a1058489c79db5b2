import {
  dictionary,
  number,
  optional,
  type Read,
  type Reader,
  record,
  text,
  withDefault,
} from './read';

/** What the institute has switched on: texts, of which only "1" is on. */
export type InstituteSettings = Partial<
  Record<
    | 'study_plan'
    | 'strategy_videos'
    | 'strategy_videos_own'
    | 'mock_test'
    | 'section_mock_test'
    | 'forum'
    | 'community_score'
    | 'templates'
    | 'templates_own'
    | 'grammer'
    | 'grammer_own'
    | 'predictions_own',
    string
  >
>;

/** On is the text "1"; the number is not. */
const switchText: Reader<string> = (value) => {
  if (typeof value === 'string') return value;
  throw new TypeError('no switch');
};

/** None when it is empty: so is the number 0, and one that the server has taken away. */
const target: Reader<string | undefined> = (value) =>
  value === 0 ? '' : withDefault(text, '')(value);

export const userData = record({
  student_id: number,
  /** Goes with every request as a field. */
  access_token: text,
  /** Goes with every request as the bearer token; only the sign-in answers carry it. */
  authToken: optional(text),
  /** 0 PTE Academic, 1 PTE Core. */
  pte_mode: withDefault(number, 0),
  student_name: withDefault(text, ''),
  student_email: withDefault(text, ''),
  student_image: withDefault(text, ''),
  /** Shown after "#". */
  customer_id: withDefault(text, ''),
  /** The institute. */
  whitelabel_user_id: optional(number),
  registration_type: optional(number),
  is_private_email: optional(number),
  is_mobile_verified: optional(number),
  overall_target: target,
  overall_target_pte_core: target,
  speaking_target: target,
  writing_target: target,
  reading_target: target,
  listening_target: target,
  exam_date: optional(text),
  exam_date_pte_core: optional(text),
  settings: optional(dictionary(switchText) as (value: unknown) => InstituteSettings),
});
export type UserData = Read<typeof userData>;

/** The score that the student aims at in their form of the exam. */
export const overallTarget = (student: Partial<UserData>): string | undefined =>
  student.pte_mode === 1 ? student.overall_target_pte_core : student.overall_target;

/** An empty one and "0" stand for none. */
export const hasTarget = (student: Partial<UserData>): boolean =>
  Number(overallTarget(student) ?? 0) > 0;

export const instituteInfo = record({
  id: number,
  institude_code: text,
  logo: withDefault(text, ''),
  name: withDefault(text, ''),
  contact_info: optional(
    record({ person: optional(text), email: optional(text), phone: optional(text) }),
  ),
});
export type InstituteInfo = Read<typeof instituteInfo>;
