import { dictionary, number, optional, type Read, record, text, withDefault } from './read';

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
  /** Targets: "0", empty or missing means none. */
  overall_target: optional(text),
  overall_target_pte_core: optional(text),
  speaking_target: optional(text),
  writing_target: optional(text),
  reading_target: optional(text),
  listening_target: optional(text),
  exam_date: optional(text),
  exam_date_pte_core: optional(text),
  settings: optional(dictionary(text) as (value: unknown) => InstituteSettings),
});
export type UserData = Read<typeof userData>;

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
