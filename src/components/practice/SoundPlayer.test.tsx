import { render } from '@testing-library/react-native';
import { createRef } from 'react';

import { zelvoDevice } from '@/platform/zelvoDevice';

import { SoundPlayer, type SoundPlayerHandle } from './SoundPlayer';

test('a recording tells how far it is, and ends once', () => {
  jest.useFakeTimers();
  const player = createRef<SoundPlayerHandle>();
  const thirds: number[] = [];
  const getDuration = jest.fn();
  const tell = (share: number) => thirds.push(Math.floor(share * 3));
  render(<SoundPlayer ref={player} getPercentage={tell} getDuration={getDuration} />);

  player.current?.onPlay();
  player.current?.onPause();
  jest.advanceTimersByTime(2000);
  expect(thirds).toEqual([]);

  player.current?.onPlay('/audio/17.mp3');
  jest.advanceTimersByTime(1500);
  player.current?.onPause();
  jest.advanceTimersByTime(5000);
  expect(thirds).toEqual([0, 1, 1]);
  expect(getDuration).toHaveBeenLastCalledWith(3000);

  player.current?.onResume();
  jest.advanceTimersByTime(5000);
  player.current?.onResume();
  jest.advanceTimersByTime(5000);
  expect(thirds).toEqual([0, 1, 1, 2, 3]);

  player.current?.onPlay('/audio/17.mp3');
  player.current?.onReset();
  jest.advanceTimersByTime(5000);
  expect(thirds).toHaveLength(6);
});

test('a pulled headset holds a test up for a moment only', () => {
  jest.useFakeTimers();
  const player = createRef<SoundPlayerHandle>();
  const getPercentage = jest.fn();
  render(<SoundPlayer ref={player} getPercentage={getPercentage} />);
  player.current?.onPlay('/audio/17.mp3');
  jest.advanceTimersByTime(1500);
  zelvoDevice.pullHeadset();
  player.current?.onPause(); // the student has left the app, too
  jest.advanceTimersByTime(5000);
  expect(getPercentage).not.toHaveBeenCalledWith(1);

  player.current?.onResume();
  jest.advanceTimersByTime(500);
  zelvoDevice.pullHeadset();
  jest.advanceTimersByTime(2500);
  expect(getPercentage).toHaveBeenLastCalledWith(1);
  expect(jest.getTimerCount()).toBe(0);
});
