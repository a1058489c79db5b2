import { Platform } from 'react-native';
import { VolumeManager } from 'react-native-volume-manager';

import { device } from './device';

jest.mock('react-native-volume-manager', () => ({
  VolumeManager: { getVolume: jest.fn(), setVolume: jest.fn(async () => {}) },
}));

test('notifications are as loud as before an answer, whatever came between', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let volume = 0.7;
  jest
    .mocked(VolumeManager.getVolume)
    .mockImplementation(async () => ({ volume: 1, notification: volume }));
  jest.mocked(VolumeManager.setVolume).mockImplementation(async (next) => {
    volume = Math.floor(next * 10) / 10; // phones round down
  });

  await device.hushNotifications(false);
  expect(volume).toBe(0.7);

  void device.hushNotifications(true);
  void device.hushNotifications(false);
  await device.hushNotifications(true);
  expect(volume).toBe(0.2);
  // The phone ends the app, and the student begins another answer.
  await device.hushNotifications(true);
  await device.hushNotifications(false);
  expect(volume).toBe(0.7);

  jest.mocked(VolumeManager.getVolume).mockRejectedValueOnce(new Error('No audio service'));
  await device.hushNotifications(true);
  await device.hushNotifications(false);
  expect(volume).toBe(0.7);
});
