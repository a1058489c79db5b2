import { sound } from '@/platform/sound';

import { HeadsetTest } from './HeadsetTest';

test('nothing stops the microphone of an iPhone while the student speaks', async () => {
  jest.useFakeTimers();
  const { open } = sound;
  const released = jest.fn();
  jest.spyOn(sound, 'open').mockImplementation((...of) => {
    const opened = open(...of);
    return { ...opened, release: () => (released(), opened.release()) };
  });

  const test = new HeadsetTest();
  test.press();
  await jest.advanceTimersByTimeAsync(6000);
  expect(test.view).toMatchObject({ phase: 'recording', seconds: 3 });
  expect(released).not.toHaveBeenCalled();

  test.press();
  await jest.advanceTimersByTimeAsync(0);
  expect(released).toHaveBeenCalledTimes(1);
  test.press();
  await jest.advanceTimersByTimeAsync(5000);
  expect(test.view).toMatchObject({ phase: 'recorded', played: 1 });
  expect(released).toHaveBeenCalledTimes(2);
});
