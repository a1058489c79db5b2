import { hideToast, useToast } from '@/common/toast';
import { runtime } from '@/common/runtime';
import { credentials } from '@/platform/credentials';
import { newStore } from '@/store';
import { act, renderHook } from '@testing-library/react-native';

import { newState, signIn } from '../../../sandbox/state';
import { signInWith } from './signInWith';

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
