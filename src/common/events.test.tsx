import { act, renderHook } from '@testing-library/react-native';

import { Emitter, emitEvents, useAppEvent } from './events';
import { EventEmitter } from './speechBus';

const { logout, stopRecord, timesUp } = emitEvents;

beforeEach(() => Emitter.removeAllListeners());

test('an event reaches everybody who listens at that moment, in their order', () => {
  const heard: string[] = [];
  const first = Emitter.addListener(logout, () => {
    heard.push('first');
    first.remove();
    Emitter.addListener(logout, () => heard.push('late'));
  });
  Emitter.addListener(logout, () => heard.push('second'));

  Emitter.emit(logout);
  expect(heard).toEqual(['first', 'second']);
  Emitter.emit(logout);
  expect(heard).toEqual(['first', 'second', 'second', 'late']);
});

test('a fault in one listener keeps the others from nothing, and is not swallowed', () => {
  jest.useFakeTimers();
  const second = jest.fn();
  Emitter.addListener(stopRecord, () => {
    throw new Error('broken');
  });
  Emitter.addListener(stopRecord, second);

  Emitter.emit(stopRecord, true, 23);
  expect(second).toHaveBeenCalledWith(true, 23);
  expect(() => jest.runAllTimers()).toThrow('broken');
});

test('a component hears with its latest handler, and no longer once it has gone', () => {
  const heard: string[] = [];
  const { rerender, unmount } = renderHook(
    ({ name }: { name: string }) => useAppEvent(timesUp, (next) => heard.push(`${name} ${next}`)),
    { initialProps: { name: 'old' } },
  );
  rerender({ name: 'new' });
  act(() => Emitter.emit(timesUp, 'end'));
  unmount();
  Emitter.emit(timesUp, 3);
  expect(heard).toEqual(['new end']);
});

test('the speech bus drops a name with all its handlers, but finishes what it has begun', () => {
  const heard: string[] = [];
  EventEmitter.subscribe('onSpeechResults', (text) => {
    heard.push(`first ${text}`);
    EventEmitter.unsubscribe('onSpeechResults');
    EventEmitter.subscribe('onSpeechResults', (later) => heard.push(`new ${later}`));
  });
  EventEmitter.subscribe('onSpeechResults', (text) => heard.push(`second ${text}`));

  EventEmitter.dispatch('onSpeechResults', 'one');
  EventEmitter.dispatch('onSpeechResults', 'two');
  EventEmitter.dispatch('onSpeechEnd');
  expect(heard).toEqual(['first one', 'second one', 'new two']);
});
