import { requestRecordingPermissionsAsync } from 'expo-audio';
import { PermissionsAndroid, Platform } from 'react-native';

import { permissions } from './permissions';

jest.mock('expo-audio', () => ({ requestRecordingPermissionsAsync: jest.fn() }));
jest.mock('expo-speech-recognition', () => ({}));

test('photos and storage are asked for only where Android knows the permission', async () => {
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  const version = jest.spyOn(Platform, 'Version', 'get');
  const ask = async (os: typeof Platform.OS, apiLevel: number) => {
    jest.replaceProperty(Platform, 'OS', os);
    version.mockReturnValue(apiLevel);
    return [await permissions.ask('photos'), await permissions.ask('storage')];
  };

  expect(await ask('ios', 30)).toEqual([true, true]);
  expect(await ask('android', 30)).toEqual([true, false]);
  expect(await ask('android', 31)).toEqual([true, true]);
  expect(await ask('android', 33)).toEqual([false, true]);
  expect(request.mock.calls).toEqual([
    ['android.permission.WRITE_EXTERNAL_STORAGE'],
    ['android.permission.READ_MEDIA_IMAGES'],
  ]);
});

test('a request that fails counts as refused', async () => {
  jest.mocked(requestRecordingPermissionsAsync).mockRejectedValue(new Error('No activity'));
  expect(await permissions.ask('microphone')).toBe(false);
});
