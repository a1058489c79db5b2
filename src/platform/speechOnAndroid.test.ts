import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';
import { Platform } from 'react-native';

import type { SpeechListener } from './speech';
import { speechApp } from './speechApp';

const listeners: Record<string, (event: unknown) => void> = {};
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: {
    start: jest.fn(),
    stop: () => listeners.end?.(null),
    getSpeechRecognitionServices: jest.fn(() => []),
    addListener: (name: string, listener: (event: unknown) => void) => {
      listeners[name] = listener;
    },
  },
}));
jest.mock('./audioMode', () => ({ playbackMode: jest.fn() }));
jest.mock('./recorder', () => ({}));

jest.replaceProperty(Platform, 'OS', 'android');
const { speech }: typeof import('./speech') = require('./speech');

const hear = (listener: Partial<SpeechListener>) =>
  speech.hear({
    onStart() {},
    onPartialResult() {},
    onResult() {},
    onEnd() {},
    onError() {},
    ...listener,
  });

test.each([
  ['the app that is known to hear English', ['com.example.ears', speechApp], speechApp],
  ['without it, whatever the phone has', ['com.example.ears'], undefined],
])('%s', async (_, present, used) => {
  jest.mocked(recogniser.getSpeechRecognitionServices).mockReturnValue(present);
  hear({});
  speech.start();
  const options = expect.objectContaining({ androidRecognitionServicePackage: used });
  expect(recogniser.start).toHaveBeenLastCalledWith(options);
  await speech.stop();
});

test('a recogniser that has gone is no missing connection', () => {
  const onError = jest.fn();
  hear({ onError });
  listeners.error?.({ error: 'network', code: 2 });
  listeners.error?.({ error: 'network', code: 11 });
  expect(onError.mock.calls).toEqual([['network'], ['interrupted']]);
});

test('a phrase that the phone tells twice counts once', async () => {
  jest.useFakeTimers();
  const heard: string[] = [];
  hear({ onResult: (text) => heard.push(text) });
  const tell = (transcript: string) =>
    listeners.result?.({ isFinal: true, results: [{ transcript }] });
  speech.start();
  tell('the sun');
  tell('the sun');
  listeners.end?.(null);
  tell('the sun');
  jest.advanceTimersByTime(500);
  tell('rises');
  expect(heard).toEqual(['the sun', 'rises']);

  // So does its end: nothing may listen on after the answer.
  listeners.end?.(null);
  listeners.end?.(null);
  await speech.stop();
  jest.mocked(recogniser.start).mockClear();
  jest.advanceTimersByTime(5000);
  expect(recogniser.start).not.toHaveBeenCalled();
});

test('a connection that is lost for a moment costs no more than that moment', async () => {
  jest.useFakeTimers();
  hear({});
  const fail = () => {
    listeners.error?.({ error: 'language-not-supported', code: 13 });
    listeners.end?.(null);
    jest.advanceTimersByTime(500);
  };
  jest.mocked(recogniser.start).mockClear();
  speech.start();
  listeners.result?.({ isFinal: false, results: [{ transcript: 'the sun' }] });
  fail();
  expect(recogniser.start).toHaveBeenCalledTimes(2);
  await speech.stop();

  speech.start(); // the phone has no English at all
  fail();
  expect(recogniser.start).toHaveBeenCalledTimes(3);
  await speech.stop();
});
