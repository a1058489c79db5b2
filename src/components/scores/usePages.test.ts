import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';

import { usePages } from './usePages';

type Row = { id: number };
const toRows = (...ids: number[]): Row[] => ids.map((id) => ({ id }));
const wait = () => act(() => jest.advanceTimersByTimeAsync(10));

/** Three rows a page; the first one has come. */
async function open(server: { rows: (Row | undefined)[] }) {
  jest.useFakeTimers();
  const { result } = renderHook(() => {
    const [list, setList] = useState({ rows: [] as Row[], isMore: false, isLoaded: false });
    const pages = usePages({
      size: 3,
      ...list,
      ask: async (page) => server.rows.slice((page - 1) * 3, page * 3),
      keep: (rows, isMore) =>
        setList((shown) => {
          const known = new Set(shown.rows.map(({ id }) => id));
          const added = rows.filter(({ id }) => !known.has(id));
          return { rows: [...shown.rows, ...added], isMore, isLoaded: true };
        }),
    });
    const drop = (...ids: number[]) =>
      setList({ ...list, rows: list.rows.filter(({ id }) => !ids.includes(id)) });
    return { pages, drop, ids: list.rows.map(({ id }) => id) };
  });
  await wait();
  return result;
}

test.each<[string, number[], number[], number[][]]>([
  ['nothing has changed', [], [], [[4, 5, 6], [7]]],
  [
    'the student has deleted some',
    [1, 3],
    [],
    [
      [4, 5],
      [6, 7],
    ],
  ],
  ['others have written a page', [], [13, 12, 11], [[4, 5, 6], [7]]],
])('each tap shows what comes next when %s', async (_, deleted, written, added) => {
  const server = { rows: toRows(1, 2, 3, 4, 5, 6, 7) };
  const list = await open(server);
  server.rows = [...toRows(...written), ...server.rows.filter(({ id }) => !deleted.includes(id))];
  act(() => list.current.drop(...deleted));

  for (const ids of added) {
    const before = list.current.ids;
    act(() => list.current.pages.loadMore());
    await wait();
    expect(list.current.ids).toEqual([...before, ...ids]);
  }
  expect(list.current.pages.isMore).toBe(false);
});

test('whoever deletes all that shows sees what comes next', async () => {
  const server = { rows: toRows(1, 2, 3, 4) };
  const list = await open(server);
  server.rows = toRows(4);
  act(() => list.current.drop(1, 2, 3));
  await wait();
  expect(list.current.ids).toEqual([4]);
});

test('a row that nobody can read does not end the list', async () => {
  const [first, ...others] = toRows(1, 3, 4);
  const list = await open({ rows: [first, undefined, ...others] });
  expect(list.current.ids).toEqual([1, 3]);
  expect(list.current.pages.isMore).toBe(true);
  act(() => list.current.pages.loadMore());
  await wait();
  expect(list.current.ids).toEqual([1, 3, 4]);
});
