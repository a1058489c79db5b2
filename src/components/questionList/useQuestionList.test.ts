import { act, renderHook, waitFor } from '@testing-library/react-native';

import { Storage } from '@/common/storage';
import { zelvoDevice } from '@/platform/zelvoDevice';
import { emptyList } from '@/store/questionList';
import { withSandbox } from '@/testing/sandbox';

import { questions } from '../../../sandbox/data/questions';
import { signIn } from '../../../sandbox/state';
import type { ListPatch, ListState } from './listRequest';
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

test('a last page that has emptied leads to the one before, and a server that knows no questions is left alone', async () => {
  const { amy } = sandbox.current.state.students;
  await Storage.setUserData(signIn(amy));
  const type = 'q_speaking_read_aloud';
  const marked = questions.filter((row) => row.type === type).slice(0, 20);
  amy.practice.bookmarks = new Map(marked.map(({ id }) => [id, 1]));
  const open = async () => {
    // The 21st has lost its bookmark while it was open.
    const state: ListState = {
      ...emptyList,
      predictValue: 4,
      currentPageCount: 2,
      totalQuestionCount: 21,
      questionList: [],
      isQueListCalled: true,
      isSkeleton: false,
    };
    const update = (patch: ListPatch) => void Object.assign(state, patch);
    const { rerender } = renderHook(() => useQuestionList({ state, update, type }));
    await waitFor(() => expect(state).toMatchObject({ currentPageCount: 1, isSkeleton: false }));
    rerender({});
    return state.questionList;
  };
  expect(await open()).toHaveLength(20);

  sandbox.current.faults.set('questions', { data: { result: [], total: 20, idList: '' } });
  expect(await open()).toEqual([]);
  expect(sandbox.current.requests).toHaveLength(4);
});
