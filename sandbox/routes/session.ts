import { paths } from '../../src/api/paths.ts';
import type { InstituteInfo, UserData } from '../../src/common/student.ts';
import { failure, success } from '../answers.ts';
import { type Calls, form, query, signedOutJson } from '../calls.ts';
import { institute } from '../data/institute.ts';
import { number, text } from '../fields.ts';
import { signIn, userDataOf } from '../state.ts';

export const sessionCalls: Calls = {
  [paths.whiteLabelInstituteCode]: signedOutJson({ code: text }, ({ code }) =>
    code.toUpperCase() === institute.institude_code
      ? success<InstituteInfo>(institute)
      : failure('We know no institute with this code'),
  ),

  [paths.whiteLabelLogin]: signedOutJson(
    { whitelabel_id: number, username: text, password: text },
    ({ whitelabel_id, username, password }, { students }) => {
      const student = Object.values(students).find((each) => each.username === username);
      if (whitelabel_id !== institute.id || student?.password !== password)
        return failure('Wrong user name or password');
      return student.oneTimeCode
        ? failure('We have sent you a code', 1001, { student_id: student.record.student_id })
        : success<UserData>(signIn(student));
    },
  ),

  [paths.whiteLabelOtpVerification]: signedOutJson(
    { student_id: number, otp: text },
    ({ student_id, otp }, { students }) => {
      const student = Object.values(students).find((each) => each.record.student_id === student_id);
      return student?.oneTimeCode === otp
        ? success<UserData>(signIn(student))
        : failure('This code is wrong or has expired');
    },
  ),

  [paths.verifyAccessToken]: form({ student_id: number }, ({ student_id }, student) =>
    student_id === student.record.student_id
      ? success({ access_token: userDataOf(student).access_token })
      : failure('Please sign in'),
  ),

  [paths.user]: query({}, (_, student) => {
    const { authToken: _onlyAtSignIn, ...record } = userDataOf(student);
    return success<UserData>(record);
  }),

  [paths.saveFirebaseDetail]: form({ device_type: text }, () => success([])),
};
