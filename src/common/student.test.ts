import { overallTarget, userData } from './student';

test('one odd switch of the institute leaves the others alone, and only the text "1" is on', () => {
  const settings = { forum: '1', study_plan: null, mock_test: 1, templates: {}, grammer: '0' };
  expect(userData({ student_id: 501, access_token: 'a', settings }).settings).toEqual({
    forum: '1',
    grammer: '0',
  });
});

test('a target that the server has taken away takes the place of the one before', () => {
  const student = { student_id: 501, access_token: 'a' };
  const before = userData({ ...student, overall_target: '65' });
  const after = { ...before, ...userData({ ...student, overall_target: null }) };
  expect(overallTarget(after)).toBeFalsy();
});
