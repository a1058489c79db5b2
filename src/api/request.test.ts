import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { Emitter, emitEvents } from '@/common/events';
import { Loader } from '@/common/facades';
import { Storage } from '@/common/storage';
import { telemetry } from '@/platform/telemetry';
import { withSandbox } from '@/testing/sandbox';

import { signIn } from '../../sandbox/state';
import { EndPoints } from './endPoints';
import { APICall } from './request';

const sandbox = withSandbox();
const logout = jest.fn();
const showLoader = jest.fn();
const report = jest.spyOn(telemetry, 'error');
const lastRequest = () => sandbox.current.requests.at(-1);
const failed = { statusCode: 500, data: 'Something went to wrong!' };

beforeEach(() => {
  jest.clearAllMocks();
  report.mockImplementation(() => {});
  Emitter.addListener(emitEvents.logout, logout);
  Loader.setLoader({ showLoader });
});
afterEach(async () => {
  Emitter.removeAllListeners();
  await Storage.logout();
});

/** Ben practises PTE Core. */
async function signInBen() {
  const ben = signIn(sandbox.current.state.students.ben);
  await Storage.setUserData(ben);
  return { access_token: ben.access_token, bearer: ben.authToken };
}

test('Credentials go with the calls of a signed-in student, and only to the back-end', async () => {
  await APICall('POST', { question_id: 7 }, EndPoints.getQuestionDetail);
  expect(lastRequest()).toMatchObject({ sent: 'json', fields: { question_id: 7 } });
  expect(lastRequest()?.bearer).toBeUndefined();

  const { access_token, bearer } = await signInBen();
  const answer = await APICall('get', null, EndPoints.user);
  expect(answer).toMatchObject({ statusCode: 200, data: { code: 0, data: { student_id: 502 } } });
  expect(lastRequest()).toMatchObject({ bearer, fields: { access_token, is_pte_core: '1' } });

  const file = { uri: 'data:audio/wav;base64,AAAA', type: 'audio/wav', name: 'answer.wav' };
  const answerFields = { question_id: 7, is_pte_core: 9, note: undefined, answer: null, file };
  await APICall('post', { access_token: 'old', ...answerFields }, 'x', null, true, false);
  const { fields = {}, sent } = lastRequest() ?? {};
  expect(sent).toBe('form');
  expect(Object.entries(fields)).toEqual([
    ['access_token', access_token],
    ['question_id', '7'],
    ['is_pte_core', '9'],
    ['file', expect.objectContaining({ name: 'answer.wav', type: 'audio/wav', size: 3 })],
  ]);
  await APICall('post', { question_id: 7 }, 'x', null, true);
  expect(Object.keys(lastRequest()?.fields ?? {})).toEqual([
    'question_id',
    'access_token',
    'is_pte_core',
  ]);

  const form = new FormData();
  form.append('comment', 'Hello');
  await APICall('post', form, 'x', { 'Content-Type': 'multipart/form-data' });
  expect(lastRequest()).toMatchObject({ sent: 'form', bearer, fields: { comment: 'Hello' } });
  expect(lastRequest()?.fields).not.toHaveProperty('access_token');

  await APICall('get', { app_version: '1.0.0' }, `${sandbox.current.url}/update_check`);
  expect(lastRequest()?.fields).toEqual({ app_version: '1.0.0' });
  expect(lastRequest()?.bearer).toBeUndefined();
});

test.each([
  ['success', { code: 0 }, 200, { logout: 0, reports: 0 }],
  ['signed in elsewhere', { code: 5 }, 200, { logout: 1, reports: 0 }],
  ['not signed in', { status: 401, code: 5 }, 401, { logout: 1, reports: 0 }],
  ['forbidden', { status: 403, code: 5 }, 403, { logout: 0, reports: 1 }],
  ['broken server', { status: 500 }, 500, { logout: 0, reports: 1 }],
])('An answer that means %s', async (_, fault, statusCode, { logout: logouts, reports }) => {
  await signInBen();
  sandbox.current.faults.set('x', { msg: 'From the server', ...fault });
  const answer = await APICall('post', null, 'x');
  expect(answer).toMatchObject({ statusCode, data: { msg: 'From the server' } });
  expect(logout).toHaveBeenCalledTimes(logouts);
  expect(report).toHaveBeenCalledTimes(reports);
  expect(showLoader.mock.calls).toEqual(statusCode === 401 ? [[false]] : []);
});

test('A late refusal does not sign out the student who signed in meanwhile', async () => {
  await signInBen();
  sandbox.current.faults.set('x', { status: 401, delay: 50 });
  const late = APICall('post', null, 'x');
  await signInBen();
  await late;
  expect(logout).not.toHaveBeenCalled();
});

test('Crash reports say what failed, without secrets', async () => {
  await signInBen();
  const fields = { username: 'ben', password: 'p', otp: '1', device_token: 'd', player_id: 'p' };
  sandbox.current.faults.set('x', { status: 500 });
  await APICall('POST', fields, 'x');
  const form = new FormData();
  Object.entries({ access_token: 'a', ...fields }).forEach(([name, value]) =>
    form.append(name, value),
  );
  await APICall('post', form, 'x', { 'Content-Type': 'multipart/form-data' });
  sandbox.current.faults.set('x', 'fail');
  await Storage.logout();
  expect(await APICall('get', null, 'x')).toEqual(failed);

  expect(report.mock.calls.map(([{ message }]) => message)).toEqual([
    String.raw`{"url":"x","method":"post","payload":"{\"username\":\"ben\",\"is_pte_core\":1}","status":500,"userId":502,"code":"ERR_BAD_RESPONSE"}`,
    String.raw`{"url":"x","method":"post","payload":"{\"username\":\"ben\"}","status":500,"userId":502,"code":"ERR_BAD_RESPONSE"}`,
    '{"url":"x","method":"get","payload":"","userId":"","code":"ERR_NETWORK"}',
  ]);
});

test.each(['', 'null', '7', '<html>Sign in to this network</html>'])(
  'An answer without data, "%s", is a failure',
  async (body) => {
    const server = createServer((_, answer) => answer.end(body)).listen(0);
    const { port } = server.address() as AddressInfo;
    expect(await APICall('get', null, `http://localhost:${port}`)).toEqual(failed);
    expect(report.mock.calls[0]?.[0].message).toMatch(/"status":200,.*"ERR_BAD_RESPONSE"/);
    server.close();
  },
);

test('Nobody waits longer than two minutes', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  sandbox.current.faults.set('x', 'hang');
  const answer = APICall('get', null, 'x');
  while (!lastRequest()) await new Promise(setImmediate);
  jest.advanceTimersByTime(119_999);
  expect(report).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(await answer).toEqual(failed);
  expect(report.mock.calls[0]?.[0].message).toContain('"code":"ECONNABORTED"');
  jest.useRealTimers();
});
