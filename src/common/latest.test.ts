import { renderHook } from '@testing-library/react-native';

import { useLatest } from './latest';

test('an answer is late when something newer was asked, and when its screen has gone', () => {
  const { result, unmount } = renderHook(useLatest);
  const first = result.current();
  expect(first()).toBe(false);

  const second = result.current();
  expect([first(), second()]).toEqual([true, false]);
  unmount();
  expect(second()).toBe(true);
});
