import { act, renderHook, waitFor } from '@testing-library/react-native';

import { Storage } from '@/common/storage';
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
