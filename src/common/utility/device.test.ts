import { act, renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { network } from '@/platform/network';
import { zelvoDevice } from '@/platform/zelvoDevice';

import { runtime } from '../runtime';
import { useToast } from '../toast';
import { getNetworkStatus, playBeep, requireOnline, setTimeoutMethod } from './device';

beforeEach(() => void jest.useFakeTimers());

test('an offline student is told why nothing happens', async () => {
  const { result: toast } = renderHook(useToast);
  expect(await requireOnline()).toBe(true);
  expect(toast.current).toBeUndefined();

  zelvoDevice.setOnline(false);
  await act(async () => expect(await requireOnline()).toBe(false));
  expect(toast.current?.message).toBe('No Internet Connection');
  expect(runtime.isConnected).toBe(false);
});

test('a phone that cannot tell counts as offline for this once', async () => {
  zelvoDevice.setOnline(true);
  await getNetworkStatus();
  jest.spyOn(network, 'isOnline').mockRejectedValueOnce(new Error('No answer'));
  expect(await getNetworkStatus()).toBe(false);
  expect(runtime.isConnected).toBe(true);
});

test('recording waits for the beep, but not on Android', async () => {
  const play = jest.fn();
  runtime.beepSound = {
    loaded: Promise.resolve(1),
    play,
    pause() {},
    seek() {},
    setSpeed() {},
    release() {},
  };
  const settled = jest.fn();

  void playBeep().then(settled);
  await jest.advanceTimersByTimeAsync(499);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalled();

  jest.replaceProperty(Platform, 'OS', 'android');
  await playBeep();
  expect(play).toHaveBeenCalledTimes(2);
});

test('a pause lasts a second and a half unless told otherwise', async () => {
  const settled = jest.fn();
  void setTimeoutMethod().then(settled);
  await jest.advanceTimersByTimeAsync(1499);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledWith(true);
});
