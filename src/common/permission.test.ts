import { permissions } from '@/platform/permissions';
import { zelvoDevice } from '@/platform/zelvoDevice';

import { Permission } from './permission';

test('a spoken answer needs all three permissions, each asked for in its turn', async () => {
  const ask = jest.spyOn(permissions, 'ask');
  expect(await Permission.getRecordingPermissions()).toBe(true);
  zelvoDevice.setPermission('microphone', false);
  expect(await Permission.getRecordingPermissions('microphone')).toBe(false);
  expect(ask.mock.calls.join(' ')).toBe('storage microphone speech microphone storage speech');
});

test('who has refused speech recognition alone is not told to allow the microphone', async () => {
  zelvoDevice.setPermission('microphone', true);
  zelvoDevice.setPermission('speech', false);
  expect(await Permission.getRecordingPermissions()).toBe(false);
  expect(Permission.isOnlySpeechRefused).toBe(true);
  zelvoDevice.setPermission('microphone', false);
  await Permission.getRecordingPermissions();
  expect(Permission.isOnlySpeechRefused).toBe(false);
});
