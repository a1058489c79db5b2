import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { SavedFilters } from '@/api/records/question';
import { Storage } from '@/common/storage';
import { emptyList } from '@/store/questionList';
import { withSandbox } from '@/testing/sandbox';

import { questions } from '../../../sandbox/data/questions';
import { signIn } from '../../../sandbox/state';
import type { ListPatch } from './listRequest';
import { useQuestionList } from './useQuestionList';
import { useSavedList } from './useSavedList';

const sandbox = withSandbox();
const type = 'q_reading_mcsa';
const notPractised = 0;
const all = 2;

test.each<[string, Partial<SavedFilters>, boolean]>([
  ['those not practised', { practice: notPractised }, true],
  ['the predictions', { practice: all, prediction: 1 }, false],
])(
  'a question answered among %s is found there again, or its place forgotten',
  async (_, filters, isFound) => {
    const { amy } = sandbox.current.state.students;
    const question = questions.find((row) => row.type === type && !row.isPrediction)!.id;
    amy.practice.practised.set(question, 1);
    amy.practice.lists.set(type, {
      filters: { practice: all, pageNumber: 1, ...filters },
      question,
    });
    await Storage.setUserData(signIn(amy));
    const open = jest.fn();
    const update = jest.fn<void, [ListPatch]>();
    const state = { ...emptyList, isQueListCalled: true };
    const { result } = renderHook(() =>
      useSavedList({ list: useQuestionList({ state, update, type }), type, open }),
    );
    await waitFor(() => expect(result.current.saved?.last_question).toBe(question));

    await act(() => result.current.resume());
    expect(open.mock.calls).toEqual(isFound ? [[question]] : []);
    expect(result.current.saved !== undefined).toBe(isFound);
  },
);
