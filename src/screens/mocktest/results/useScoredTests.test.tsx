import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { Storage } from '@/common/storage';
import { store } from '@/store';
import { withSandbox } from '@/testing/sandbox';

import { signIn } from '../../../../sandbox/state';
import { useScoredTests } from './useScoredTests';

const sandbox = withSandbox();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('a result that nobody can read does not hide those on later pages', async () => {
  await Storage.setUserData(signIn(sandbox.current.state.students.amy));
  const ids = Array.from({ length: 19 }, (_, place) => place + 1);
  const answerWith = (...page: (number | string)[]) => {
    const result = page.map((id) => ({ id, mock_test_id: 301 }));
    sandbox.current.faults.once('mocktest/getMockTestResultList', { code: 0, data: { result } });
  };

  answerWith('broken', ...ids);
  const { result } = renderHook(() => useScoredTests('full', true), { wrapper });
  await waitFor(() => expect(result.current.tests).toHaveLength(19));

  answerWith('broken', ...ids); // the first page is not used up yet
  answerWith(20);
  expect(result.current.isMore).toBe(true);
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.tests).toHaveLength(20));
  expect(result.current.isMore).toBe(false);
});
