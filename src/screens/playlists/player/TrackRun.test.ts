import type { PlaylistEvents } from '@/platform/playlist';
import { newStore } from '@/store';
import { AudioSections, type AudioSectionsState } from '@/store/audioSections';

import type { Problem } from './sequence';
import { type Heard, TrackRun } from './TrackRun';

const { updateAudioSectionState } = AudioSections.actions;
const settled = () => new Promise((resolve) => setImmediate(resolve));

/** Three questions, and a player that writes down what it is told. */
function newPlaylist(settings: Partial<AudioSectionsState> = {}, parts = ['']) {
  const store = newStore();
  const change = (patch: Partial<AudioSectionsState>) =>
    void store.dispatch(updateAudioSectionState(patch));
  change({ questionId: ['1', '2', '3'], activeSelectedQuestionId: 1, ...settings });

  const log: string[] = [];
  const heard = () => log.splice(0).join(', ');
  let phone: PlaylistEvents;
  const load = jest.fn<Promise<Heard | Problem>, [() => boolean]>(async () => {
    const id = store.getState().AudioSections.activeSelectedQuestionId;
    return { tracks: parts.map((part) => ({ uri: `${id}${part}`, title: '' })) };
  });
  const run = new TrackRun({
    openPlayer(events) {
      phone = events;
      return {
        play: ({ uri }, speed) => log.push(speed === 1 ? uri : `${uri} at ${speed}`),
        rest: (seconds) => log.push(`rest ${seconds}`),
        pause: () => log.push('pause'),
        resume: () => log.push('resume'),
        seek: (seconds) => log.push(`seek ${seconds}`),
        setSpeed: () => {},
        close: () => log.push('close'),
      };
    },
    state: () => store.getState().AudioSections,
    update: change,
    load,
    tell: (problem) => log.push(problem),
  });
  run.start();
  return {
    run,
    load,
    change,
    heard,
    place: () => store.getState().AudioSections.activeQuestionIndex,
    reach: (position: number) => phone.onProgress({ position, duration: 10, playing: true }),
    end: async () => {
      phone.onEnd();
      await settled();
    },
  };
}

test('each question plays as often as chosen, then rests, and the first follows the last', async () => {
  const { heard, end, change, run } = newPlaylist({ totalRepeatCountForTrack: 3 });
  await settled();
  expect(heard()).toBe('rest 60, 1');
  await end();
  change({ totalRepeatCountForTrack: 2, speedRate: 1.5 }); // counts at once
  await end();
  expect(heard()).toBe('1, rest 3');
  change({
    activeQuestionIndex: 2,
    plackBackIntervalBetweenTwoAudio: 1,
    totalRepeatCountForTrack: 1,
  });
  run.toggle(); // skips the rest of the pause
  await settled();
  expect(heard()).toBe('rest 60, 1 at 1.5');
  await end(); // a second is no pause
  expect(heard()).toBe('rest 60, 2 at 1.5');
});

test('a short question alternates with its answer', async () => {
  const { heard, end } = newPlaylist({ totalRepeatCountForTrack: 2 }, ['?', '!']);
  await settled();
  for (let track = 0; track < 4; track += 1) await end();
  expect(heard()).toBe('rest 60, 1?, 1!, 1?, 1!, rest 3');
});

test('the buttons of the locked phone lead through the list, and at its ends nothing stops', async () => {
  const { run, heard, end, reach, load } = newPlaylist();
  await settled();
  reach(4);
  heard();
  run.press('previous');
  run.press('previous');
  expect(heard()).toBe('1, seek 4, 1, seek 4');

  await end();
  run.press('next');
  run.press('next');
  await settled();
  expect(heard()).toBe('rest 3, rest 60, rest 60, 3'); // question 2 came too late
  expect(load).toHaveBeenCalledTimes(3);

  await end();
  reach(8);
  run.press('next');
  expect(heard()).toBe('rest 3, rest 2');

  run.press('previous');
  run.press('pause');
  await settled();
  expect(heard()).toBe('rest 60, 2, pause'); // whoever pauses meanwhile hears nothing
});

test('random order draws from the whole list, and still ends where the list does', async () => {
  const { run, heard, end } = newPlaylist({ isShuffleList: true, activeSelectedQuestionId: 2 });
  await settled();
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  run.step(-1);
  await settled();
  expect(heard()).toBe('rest 60, 2, rest 60, 3');
  run.step(1);
  expect(heard()).toBe('3, seek 0');
  jest.mocked(Math.random).mockReturnValue(0);
  await end();
  await end();
  expect(heard()).toBe('rest 3, rest 60, 1');
});

test('questions without sound are passed over, after three the playlist returns to the first', async () => {
  const { run, heard, end, load } = newPlaylist({ activeSelectedQuestionId: 2 });
  load.mockResolvedValueOnce('silent');
  run.step(1);
  await settled();
  expect(heard()).toBe('rest 60, rest 60, rest 3');
  expect(run.view.problem).toBe('silent');

  load.mockResolvedValueOnce('silent').mockResolvedValueOnce('silent');
  await end();
  await end();
  expect(heard()).toBe('rest 60, rest 3, rest 60, pause');
  expect(run.view).toMatchObject({ phase: 'stopped', problem: 'silent' });

  run.press('play');
  await settled();
  expect(heard()).toBe('rest 60, 3');
  expect(run.view.problem).toBeUndefined();
});

test('in a tunnel the question waits in silence, and plays as soon as there is a network', async () => {
  const { run, heard, end, load } = newPlaylist();
  await settled();
  load.mockResolvedValue('offline');
  run.step(1);
  await settled();
  for (let minutes = 0; minutes < 5; minutes += 0.5) await end();
  expect(heard()).toBe(`rest 60, 1, ${Array(11).fill('rest 60, rest 30').join(', ')}`);

  load.mockReset();
  load.mockResolvedValue({ tracks: [{ uri: '2', title: '' }] });
  run.goOnline();
  run.goOnline(); // phones repeat themselves
  await settled();
  expect(heard()).toBe('rest 60, 2');

  load.mockResolvedValueOnce('offline');
  run.step(1);
  await settled();
  run.press('pause');
  run.goOnline(); // whoever has paused hears nothing
  expect(heard()).toBe('rest 60, rest 30');
  run.press('play');
  await settled();
  expect(heard()).toBe('rest 60, 2');
});

test('a question that does not come is asked for three times, and never ends the playlist', async () => {
  const { run, heard, end, load, place } = newPlaylist();
  await settled();
  heard();
  load.mockReturnValueOnce(new Promise(() => {}));
  run.step(1);
  await end(); // a minute of silence
  expect(load.mock.lastCall?.[0]()).toBe(true);
  load.mockResolvedValue('failed');
  await end();
  await end();
  expect(heard()).toBe('rest 60, rest 3, rest 60, rest 30, rest 60, rest 3');
  expect(place()).toBe(1);
  await end();
  expect(place()).toBe(2);
});

test('recordings that do not come end no playlist: two are passed over at once, for others there is time', async () => {
  const { run, heard, end, load, place } = newPlaylist();
  await settled();
  load.mockResolvedValue('lost');
  run.step(1);
  await settled();
  const waits = [heard()];
  while (waits.length < 9) {
    await end();
    waits.push(heard());
  }
  const seconds = waits.map((wait) => Number(wait.split(' ').at(-1)));
  expect(seconds).toEqual([3, 3, 3, 3, 3, 3, 3, 30, 3]);
  expect(place()).toBe(0); // the third of them
  load.mockResolvedValue({ tracks: [{ uri: '2', title: '' }] });
  await end();
  expect(heard()).toBe('rest 60, 2');
});

test('a recording that is shorter than it says plays as often as chosen, also at the end of the list', async () => {
  const { run, heard, reach } = newPlaylist({
    activeSelectedQuestionId: 3,
    totalRepeatCountForTrack: 2,
  });
  await settled();
  heard();
  const endEarly = () => {
    reach(7);
    run.press('next'); // all that the phone tells
    return heard();
  };
  expect(endEarly()).toBe('3, seek 7');
  expect([endEarly(), endEarly()]).toEqual(['3', 'rest 3']);
});

test('nothing arrives in a player that was closed, and another voice keeps the answer', async () => {
  const { run, heard, end } = newPlaylist({}, ['?', '!']);
  await settled();
  await run.changeVoice(async () => ({ tracks: [{ uri: '1 by Ann', title: '' }] }));
  await end();
  expect(heard()).toBe('rest 60, 1?, rest 60, 1 by Ann, 1!');
  run.step(1);
  run.close();
  await settled();
  expect(heard()).toBe('rest 60, close');
});
