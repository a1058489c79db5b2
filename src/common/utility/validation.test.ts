import { act, renderHook } from '@testing-library/react-native';

import { hideToast, useToast } from '../toast';
import { isValid, isValidUserName, validatePassword } from './validation';

test('a new password is refused with the first rule it breaks', () => {
  const { result: toast } = renderHook(useToast);
  const problems = {
    'Ab1!': /at least 8 characters/,
    [`Ab1!${'x'.repeat(29)}`]: /max 32 characters/,
    abcdefgh: /1 uppercase/,
    ABCDEFGH: /1 lowercase/,
    Abcdefgh: /1 number/,
    "Abcdefg1'~": /one special character/,
  };
  for (const [password, problem] of Object.entries(problems)) {
    act(() => expect(validatePassword(password)).toBe(false));
    expect(toast.current?.message).toMatch(problem);
  }
  act(hideToast);
  expect(['Abcdef1!', 'Abcdef1-', `Ab1>${'x'.repeat(28)}`].every(validatePassword)).toBe(true);
});

test('fields that must be filled in, with an address where one is asked for', () => {
  expect([undefined, null, '', ' \n', 'x'].map((text) => isValid(text))).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
  const good = ['ann@example.org', ' a.b-c_d@mail.example.co.uk ', 'a@b-c.com', 'a\\b@c.io'];
  const bad = ['ann', 'ann@example', 'ann@.org', 'a..b@c.org', 'a@b.c', 'a@b@c.org', '.a@b.org'];
  expect(good.filter((address) => isValid(address, true))).toEqual([]);
  expect(bad.filter((address) => !isValid(address, true))).toEqual([]);
});

test('a long text is no address, and the student need not wait to hear it', () => {
  const started = performance.now();
  const letters = 'a'.repeat(50_000);
  for (const text of [letters, `${letters}@`, `a@${letters}`, `a@b${'.bb'.repeat(20_000)}!`])
    expect(isValid(text, true)).toBe(true);
  expect(performance.now() - started).toBeLessThan(1000);
});

test('user names', () => {
  expect(['ann_1@x.org', 'a-b', '', 'ann lee', 'zoë', 'a+b', 'a\n'].map(isValidUserName)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
});
