import { renderHook, waitFor } from '@testing-library/react-native';

import { updates } from '@/platform/updates';

import { useUpdateCheck } from './useUpdateCheck';

test('the app starts even where updates do not work', async () => {
  jest.spyOn(updates, 'confirmStart').mockImplementation(() => {
    throw new Error('The phone has no updates');
  });
  const { result } = renderHook(useUpdateCheck);
  await waitFor(() => expect(result.current).toBe(true));
});
