import { act, renderHook, waitFor } from '@testing-library/react-native';

import { setOnline } from '@/platform/network.web';

import { useLoaded } from './useLoaded';

type Answer = { data: string } | undefined;

/** Each load waits until the test answers it. */
function open() {
  const loads: ((answer?: Answer) => void)[] = [];
  const load = () => new Promise<Answer>((resolve) => loads.push(resolve));
  const { result, rerender } = renderHook(({ wish }: { wish: string }) => useLoaded(load, wish), {
    initialProps: { wish: 'a' },
  });
  const begun = (count: number) => waitFor(() => expect(loads).toHaveLength(count));
  return {
    result,
    rerender,
    begun,
    answer: (at: number, to?: Answer) => act(async () => loads[at]?.(to)),
  };
}

test('what was asked for first does not replace what was asked for last', async () => {
  const { result, rerender, begun, answer } = open();
  await begun(1);
  rerender({ wish: 'b' });
  await begun(2);
  await answer(1, { data: 'of b' });
  await answer(0, { data: 'of a' });
  expect(result.current).toMatchObject({ isLoading: false, data: 'of b' });
});

test('a failure says so, and takes nothing away but what was not asked for', async () => {
  const { result, rerender, begun, answer } = open();
  await begun(1);
  await answer(0, { data: 'of a' });
  act(() => void result.current.reload());
  expect(result.current.isLoading).toBe(true);
  await begun(2);
  await answer(1);
  expect(result.current).toMatchObject({ isLoading: false, data: 'of a', failure: 'failed' });

  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, data: 'of a', failure: undefined });
  await begun(3);

  rerender({ wish: 'b' });
  expect(result.current).toMatchObject({ isLoading: true });
  await begun(4);
  await answer(3);
  expect(result.current).toMatchObject({ isLoading: false, data: undefined, failure: 'failed' });
});

test('whoever is offline reads that, and nothing is asked for', async () => {
  setOnline(false);
  const { result, begun } = open();
  await waitFor(() => expect(result.current.failure).toBe('offline'));
  await begun(0);
  setOnline(true);
});
