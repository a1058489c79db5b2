/*
 * Creates the sandbox's four students, each a variation on one default record. A helper fills in
 * the defaults and lays a student's own fields over them, and the exported function calls it anew
 * each time, so practice and read announcements start fresh. The settings are the exception: all
 * records point to the same object, so a change made through one student would show in the others.
 */
import type { InstituteSettings } from '../../src/common/student.ts';
import { newPractice } from '../practice.ts';
import type { Student } from '../state.ts';

/** All that an institute can switch on. */
const settings: InstituteSettings = {
  study_plan: '1',
  strategy_videos: '1',
  strategy_videos_own: '0',
  mock_test: '1',
  section_mock_test: '1',
  forum: '1',
  community_score: '1',
  templates: '1',
  templates_own: '0',
  grammer: '1',
  grammer_own: '0',
  predictions_own: '1',
};

function student(id: number, name: string, own: Partial<Student['record']> = {}): Student {
  // The first word of the name in lower case becomes the sign-in name and the start of the email:
  // "Amy Rao" gives "amy". First names must therefore differ.
  const [username = ''] = name.toLowerCase().split(' ');
  return {
    username,
    password: 'practice',
    record: {
      student_id: id,
      pte_mode: 0,
      student_name: name,
      student_email: `${username}@example.org`,
      student_image: '',
      customer_id: `${id + 10_000}`,
      whitelabel_user_id: 42,
      registration_type: 1,
      is_private_email: 0,
      is_mobile_verified: 1,
      overall_target: '65',
      overall_target_pte_core: '',
      speaking_target: '65',
      writing_target: '65',
      reading_target: '65',
      listening_target: '65',
      exam_date: '',
      exam_date_pte_core: '',
      settings,
      ...own,
    },
    readAnnouncements: new Set([11, 12]),
    practice: newPractice({ started: true }),
    hasTakenTests: true,
  };
}

/**
 * Spread over the defaults to blank the targets of 65; the Core target is already empty there.
 */
const noTargets = {
  overall_target: '',
  speaking_target: '',
  writing_target: '',
  reading_target: '',
  listening_target: '',
};

/**
 * Fields outside the record, such as the one-time code or the practice, can't go through the
 * helper's last parameter, so they are added after the spread, where they replace the defaults.
 */
export const newStudents = () => ({
  /** PTE Academic. */
  amy: student(501, 'Amy Rao'),
  /** PTE Core. */
  ben: student(502, 'Ben Okafor', {
    pte_mode: 1,
    overall_target: '',
    overall_target_pte_core: '50',
  }),
  /** Signs in with a one-time code. */
  carla: { ...student(503, 'Carla Mendes'), oneTimeCode: '123456' },
  /** New: no score target, no practice. */
  dev: {
    ...student(504, 'Dev Sharma', noTargets),
    practice: newPractice({ started: false }),
    hasTakenTests: false,
  },
});
