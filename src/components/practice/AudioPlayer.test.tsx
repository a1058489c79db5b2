import { act } from '@testing-library/react-native';

import { type AppEvent, Emitter, emitEvents } from '@/common/events';
import { Player } from '@/common/facades';
import { questionTypes, type TaskCode, toSectionDetail } from '@/common/taskTypes';
import { store } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';
import { render } from '@/testing/render';

import { AudioPlayer } from './AudioPlayer';

const { updateOneSecond, afterQuestionLoad, ReTellLectureBottomTimer, audioCompleted } = emitEvents;

function listen(): AppEvent[] {
  const heard: AppEvent[] = [];
  for (const event of [
    updateOneSecond,
    afterQuestionLoad,
    ReTellLectureBottomTimer,
    audioCompleted,
  ])
    Emitter.addListener(event, () => heard.push(event));
  return heard;
}

function choose(code: TaskCode) {
  const row = questionTypes.find(({ type }) => type === code);
  const activeSectionDetail = row && toSectionDetail(row);
  store.dispatch(ActiveQuestion.actions.updateActiveQuestionState({ activeSectionDetail }));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => Emitter.removeAllListeners());

test.each<[TaskCode, AppEvent[]]>([
  ['q_speaking_repeat_sentence', [afterQuestionLoad, audioCompleted]],
  ['q_speaking_retell', [ReTellLectureBottomTimer, audioCompleted]],
  ['q_listening_mcma', [audioCompleted]],
])('the end of a prompt of %s', async (code, end) => {
  choose(code);
  const heard = listen();
  render(<AudioPlayer ref={Player.setAudioRef} />);
  await act(() => Player.setAudio('three-seconds.mp3'));
  expect(Player.getDuration()).toBe(3);

  Player.startAudio();
  Player.setSpeed('2.0');
  jest.advanceTimersByTime(800);
  Player.pauseAudio(); // counts no second twice
  Player.startAudio();
  jest.advanceTimersByTime(800);
  expect(heard).toEqual([updateOneSecond, updateOneSecond, updateOneSecond, ...end]);
});

test('a question that is left falls silent for good', async () => {
  const heard = listen();
  render(<AudioPlayer ref={Player.setAudioRef} />);
  await act(() => Player.setAudio('three-seconds.mp3'));
  Player.startAudio();
  Emitter.emit(emitEvents.freezeTimer);
  Player.startAudio();
  jest.advanceTimersByTime(5000);
  expect(heard).toEqual([]);
  expect(Player.getDuration()).toBe(0);
});

test('pulled headphones show, too: the phone pauses the sound by itself', async () => {
  const play = jest.spyOn(Audio.prototype, 'play');
  const told = jest.fn();
  render(<AudioPlayer ref={Player.setAudioRef} />);
  await act(() => Player.setAudio('three-seconds.mp3', told));
  Player.startAudio();
  play.mock.contexts[0]?.pause();
  expect(told.mock.calls).toEqual([[true], [false]]);
});
