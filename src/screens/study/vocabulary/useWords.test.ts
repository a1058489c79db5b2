import { act, renderHook, waitFor } from '@testing-library/react-native';

import { withSandbox } from '@/testing/sandbox';

import { useWords } from './useWords';

const sandbox = withSandbox();

const page = (first: number, length: number) =>
  Array.from({ length }, (_, place) => ({ word: `word ${first + place}` }));

test('more words follow a full page, also when one of them is broken', async () => {
  const answer = (result: object[]) =>
    sandbox.current.faults.once('dictionary/getQDictionaryList', { data: { result } });
  answer([{ word: null }, ...page(1, 19)]);
  answer([...page(19, 2), { word: 'last' }]);

  const { result } = renderHook(() => useWords('my_vocab', 'all'));
  await waitFor(() => expect(result.current.words).toHaveLength(19));
  expect(result.current.isMore).toBe(true);
  act(() => result.current.pages.loadMore());
  await waitFor(() => expect(result.current.isMore).toBe(false));
  expect(result.current.words.map(({ word }) => word).slice(-2)).toEqual(['word 20', 'last']);
});

test.each([
  { code: 0, data: [] },
  { code: 0, data: null },
  { code: 1, data: {} },
  { code: -1, data: [] },
  { code: -1, data: null },
])('a word that the dictionary lacks can be marked: %j', async (answer) => {
  sandbox.current.faults.once('dictionary/getWordMeaning', answer);
  const { result } = renderHook(() => useWords('my_vocab', 'all'));
  await act(() => result.current.lookUp('word'));
  expect(result.current.opened?.word).toBe('word');
});
