import { questions } from './data/questions.ts';
import { phone } from './phone.ts';
import { type Sandbox, startSandbox } from './sandbox.ts';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

test('a second sign-in ends the first, and nobody gets in without one', async () => {
  const [first, second, stranger] = [phone(sandbox), phone(sandbox), phone(sandbox)];
  await first.signIn('amy');
  expect(await first.query('user')).toMatchObject({ code: 0, data: { student_name: 'Amy Rao' } });
  expect(await first.form('auth/verifyAccessToken', { student_id: 501 })).toMatchObject({
    code: 0,
  });

  await second.signIn('amy');
  expect(await first.query('user')).toMatchObject({ status: 200, code: 5 });
  expect(await second.query('user')).toMatchObject({ status: 200, code: 0 });
  expect(await stranger.query('user')).toMatchObject({ status: 401 });
});

test('the one-time code stands between the password and the student', async () => {
  const { signIn, json } = phone(sandbox);
  const { code, data } = await signIn('carla');
  expect({ code, data }).toEqual({ code: 1001, data: { student_id: 503 } });
  const verify = (otp: string) => json('whitelabel/verifyWuOtp', { ...data, otp });
  expect(await verify('654321')).toMatchObject({ code: -1 });
  expect(await verify('123456')).toMatchObject({ code: 0, data: { student_name: 'Carla Mendes' } });
});

test('faults answer in place of the call, and every request is kept', async () => {
  const { json } = phone(sandbox);
  const code = { code: 'ZELVO' };
  sandbox.faults.set('whitelabel/checkInstitudeCode', { status: 503 });
  sandbox.faults.once('whitelabel/checkInstitudeCode', 'fail');

  await expect(json('whitelabel/checkInstitudeCode', code)).rejects.toThrow();
  expect(await json('whitelabel/checkInstitudeCode', code)).toMatchObject({ status: 503 });
  sandbox.faults.clear();
  expect(await json('whitelabel/checkInstitudeCode', code)).toMatchObject({ code: 0 });

  const kept = {
    method: 'POST',
    path: 'whitelabel/checkInstitudeCode',
    sent: 'json',
    fields: code,
  };
  expect(sandbox.requests).toMatchObject([kept, kept, kept]);
});

test('what a student changes is there at the next look', async () => {
  const { signIn, json, form, query } = phone(sandbox);
  await signIn('dev');
  const unread = async () =>
    (await json('whitelabel/announcement/list')).data.filter(
      ({ isRead }: { isRead: number }) => isRead === 0,
    ).length;

  const before = await unread();
  await form('whitelabel/announcement/markRead', { announcement_id: 15 });
  expect(await unread()).toBe(before - 1);

  expect(await json('getStudentStatistics')).toMatchObject({ code: 0, data: [] });
  const question = { question_type: 'q_speaking_read_aloud', question_id: questions[0]?.id ?? 0 };
  await json('questions/updateQuestionPractice', question);
  expect((await json('getStudentStatistics')).data.statistics_data.total).toMatchObject({
    speaking: { total_practiced: 1 },
    reading: { total_practiced: 0 },
  });

  const target = { overall_target: 79, speaking_target: 79, writing_target: 79 };
  await json('setScoreTarget', { ...target, reading_target: 79, listening_target: 79 });
  const photo = new Blob(['a photo'], { type: 'image/jpeg' });
  await form('user/updateProfile', { student_name: 'Dev Sharma', profile_image: photo });
  const { data } = await query('user');
  expect(data).toMatchObject({ overall_target: '79', overall_target_pte_core: '' });
  expect(await (await fetch(data.student_image)).text()).toBe('a photo');
});

test('every picture that the institute shows can be loaded', async () => {
  const { signIn, json, form } = phone(sandbox);
  await signIn('amy');
  const shown = JSON.stringify([
    await json('whitelabel/checkInstitudeCode', { code: 'ZELVO' }),
    await form('whitelabel/getPopupData', { whitelabel_id: 42 }),
    await json('whitelabel/announcement/list'),
  ]);
  const addresses = shown.match(/http[^"\\]+\.png/g) ?? [];
  expect(addresses.length).toBeGreaterThan(5);
  for (const address of addresses)
    expect((await fetch(address)).headers.get('content-type')).toBe('image/png');
});
