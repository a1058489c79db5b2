import { userData } from './student';

test('one odd switch of the institute leaves the others alone, and only the text "1" is on', () => {
  const settings = { forum: '1', study_plan: null, mock_test: 1, templates: {}, grammer: '0' };
  expect(userData({ student_id: 501, access_token: 'a', settings }).settings).toEqual({
    forum: '1',
    grammer: '0',
  });
});
