import { renderHook, waitFor } from '@testing-library/react-native';

import { runtime } from '@/common/runtime';
import { updates } from '@/platform/updates';

import { useUpdateCheck } from './useUpdateCheck';

test('the app starts even where updates do not work', async () => {
  jest.spyOn(updates, 'confirmStart').mockImplementation(() => {
    throw new Error('The phone has no updates');
  });
  const { result } = renderHook(useUpdateCheck);
  await waitFor(() => expect(result.current).toBe(true));
});

test.each([
  ['is offered', 'the one before', true],
  ['that could not start on this phone is not offered again', 'new', false],
])('an update %s', async (_, takenBack, isOffered) => {
  const update_info = { is_available: true, label: 'v12', package_hash: 'new' };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ update_info }));
  jest.spyOn(updates, 'confirmStart').mockReturnValue();
  jest.spyOn(updates, 'takenBack').mockResolvedValue(takenBack);
  const { result } = renderHook(useUpdateCheck);
  await waitFor(() => expect(result.current).toBe(true));
  expect(runtime.codePush).toBe(isOffered);
});
