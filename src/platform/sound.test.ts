import { createAudioPlayer } from 'expo-audio';

import { sound } from './sound';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn() }));

test('what the app has paused stays silent when the phone plays on after a call', () => {
  const listeners: ((status: unknown) => void)[] = [];
  const player = {
    addListener: (_: string, listener: (status: unknown) => void) => listeners.push(listener),
    play: jest.fn(),
    pause: jest.fn(),
  };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  const tell = (playing: boolean) =>
    listeners.forEach((listen) => listen({ playing, isLoaded: true, currentTime: 1, duration: 3 }));
  const heard: boolean[] = [];
  const lecture = sound.open('lecture.mp3', { onProgress: ({ playing }) => heard.push(playing) });

  lecture.play();
  tell(true);
  tell(false); // a call
  tell(true);
  expect(player.pause).not.toHaveBeenCalled();

  tell(false); // another one, for which the student leaves the app
  lecture.pause();
  tell(true);
  expect(player.pause).toHaveBeenCalledTimes(2);
  expect(heard).toEqual([true, false, true, false]);
});
