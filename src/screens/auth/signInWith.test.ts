/*
 * Checks `signInWith` against a real store, with made-up steps in place of requests: a failing
 * credential store, two overlapping tries, and a notification tapped too early.
 */
import { act, renderHook } from '@testing-library/react-native';

import { runtime } from '@/common/runtime';
import { Storage } from '@/common/storage';
import { hideToast, useToast } from '@/common/toast';
import { credentials } from '@/platform/credentials';
import { push } from '@/platform/push';
import { zelvoDevice } from '@/platform/zelvoDevice';
import { newStore } from '@/store';

import { newState, signIn } from '../../../sandbox/state';
import { signInWith } from './signInWith';

// Mocks go first, so that the logout works on the real credential store again. Without the logout,
// a student signed in by one test would still be there in the next.
afterEach(async () => {
  jest.restoreAllMocks();
  await Storage.logout();
});

test('A student whom the phone cannot remember is told, and stays on the sign-in page', async () => {
  jest.spyOn(credentials, 'set').mockRejectedValue(new Error('The phone is full'));
  const { result, unmount } = renderHook(useToast);
  const store = newStore();
  await act(() => signInWith(store.dispatch, async () => signIn(newState().students.amy)));
  expect(result.current?.message).toBe('Something went to wrong. Please try again!');
  expect(store.getState().Auth.user).toBeNull();
  expect(runtime.isLogin).toBe(false);
  unmount();
  hideToast();
});

test('Whoever taps "Login" twice is signed in by the second try, which has ended the first', async () => {
  const { amy } = newState().students;
  const store = newStore();
  const tries = [signIn(amy), signIn(amy)];
  let answerFirst = () => {};
  // Stays pending until `answerFirst` is called, which forces the order: the first try begins
  // first but is answered last.
  const slow = new Promise<void>((resolve) => (answerFirst = resolve)).then(() => tries[0]);
  const first = signInWith(store.dispatch, () => slow);
  await signInWith(store.dispatch, async () => tries[1]);
  answerFirst();
  await first;
  // Had the late answer been stored as well, the token of `tries[0]` would stand here.
  expect(runtime.userData?.access_token).toBe(tries[1]?.access_token);
});

test('A notification that was tapped on the sign-in page opens nothing for the next student', async () => {
  zelvoDevice.tapNotification({ data: { type: 5 } });
  await signInWith(newStore().dispatch, async () => signIn(newState().students.amy));
  const heard = jest.fn();
  // Subscribes and unsubscribes at once: a tap that was still kept would have to be delivered on
  // subscribing.
  push.onTap(heard)();
  expect(heard).not.toHaveBeenCalled();
});
