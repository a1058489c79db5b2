import { act, renderHook, waitFor } from '@testing-library/react-native';

import { Storage } from '@/common/storage';
import { zelvoDevice } from '@/platform/zelvoDevice';
import { emptyList } from '@/store/questionList';
import { withSandbox } from '@/testing/sandbox';

import { signIn } from '../../../sandbox/state';
import type { ListPatch } from './listRequest';
import { useQuestionList } from './useQuestionList';

const sandbox = withSandbox();

test('only the answer to the last wish counts, and none once the list is closed', async () => {
  await Storage.setUserData(signIn(sandbox.current.state.students.amy));
  const update = jest.fn<void, [ListPatch]>();
  const state = { ...emptyList, isQueListCalled: true };
  const { result, unmount } = renderHook(() =>
    useQuestionList({ state, update, type: 'q_speaking_read_aloud' }),
  );
  expect(sandbox.current.requests).toEqual([]); // a kept page is not asked for again

  sandbox.current.faults.once('questions', { delay: 300 });
  const late = result.current.change({ practiceValue: 0 });
  const page = await result.current.change({ predictValue: 21 });
  expect(page?.questionList.every(({ is_prediction }) => is_prediction === 1)).toBe(true);
  expect(await late).toBeUndefined();

  const closed = result.current.change({ practiceValue: 1 });
  act(unmount);
  expect(await closed).toBeUndefined();
  await waitFor(() => expect(sandbox.current.requests).toHaveLength(3));
  expect(update.mock.calls.filter(([patch]) => patch.questionList)).toHaveLength(1);
});

test('a filter that fails does not change what is known of the rows in view', async () => {
  await Storage.setUserData(signIn(sandbox.current.state.students.amy));
  const state = { ...emptyList, isQueListCalled: true };
  const update = (patch: ListPatch) => void Object.assign(state, patch);
  const { result, rerender } = renderHook(() =>
    useQuestionList({ state, update, type: 'q_speaking_read_aloud' }),
  );
  await result.current.change({ searchQuestion: 'the' });
  sandbox.current.faults.once('questions', { status: 500 });
  await result.current.change({ predictValue: 21 });
  rerender({});
  expect(result.current.failure).toBe('failed');
  expect(state.predictValue).toBe(21);
  expect(state.filtersInView).toEqual({ practice: 2, pageNumber: 1, searchText: 'the' });

  zelvoDevice.setOnline(false);
  sandbox.current.faults.once('questions', { status: 500 });
  await result.current.reload();
  rerender({});
  expect(result.current.failure).toBe('offline');
  zelvoDevice.setOnline(true);
});
