import { paths } from '../../src/api/paths.ts';
import type { ProfileUpdate } from '../../src/api/records/session.ts';
import { success } from '../answers.ts';
import { type Calls, form, json } from '../calls.ts';
import { fileIfAny, text, yesOrNo } from '../fields.ts';
import { historyOf } from '../mockAttempts.ts';
import { keepFile } from '../state.ts';

export const accountCalls: Calls = {
  [paths.updateProfile]: form(
    { student_name: text, profile_image: fileIfAny },
    ({ student_name, profile_image }, { record }, state) => {
      record.student_name = student_name;
      if (profile_image) record.student_image = keepFile(state, profile_image);
      return success<ProfileUpdate>({ student_image: record.student_image }, 'Profile updated');
    },
  ),

  [paths.resetProfile]: json(
    { delete_mock_test: yesOrNo },
    ({ delete_mock_test }, student, state) => {
      student.practice.practised.clear();
      if (delete_mock_test) historyOf(student, state).attempts = [];
      return success(null);
    },
  ),
};
