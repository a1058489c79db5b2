import { act, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';

import { Timer, type TimerHandle } from './Timer';

const heard: string[] = [];
const owner = {
  onTimes: (left: number) => heard.push(`${left}`),
  onEnd: (left: number) => heard.push(`end ${left}`),
  onPause: (left: number) => heard.push(`pause ${left}`),
};
const ref = createRef<TimerHandle>();
const timer = (props: ComponentProps<typeof Timer>) => <Timer ref={ref} {...owner} {...props} />;

/** What the owner hears in this time. */
function after(seconds: number, action?: keyof TimerHandle) {
  heard.length = 0;
  act(() => {
    if (action) ref.current?.[action]();
    jest.advanceTimersByTime(seconds * 1000);
  });
  return heard.join(', ');
}

beforeEach(() => void jest.useFakeTimers());

test('counts down to its end, and does as its handle says', () => {
  render(timer({ initialSeconds: 3, isRender: false }));
  expect(after(5)).toBe('');
  expect(after(0.999, 'start')).toBe('');
  expect(after(0.001)).toBe('2');
  expect(after(1, 'start')).toBe('2');
  expect(after(60, 'pause')).toBe('pause 2');
  expect(after(1, 'resume')).toBe('1');
  expect(after(60, 'clear')).toBe('');
  expect(after(60, 'resume')).toBe('0, end 0');
  expect(after(1, 'start')).toBe('2');
  expect(after(60, 'stop')).toBe('end 2');
  expect(after(1, 'resume')).toBe('2');
  expect(screen.toJSON()).toBeNull();
});

test('a new time counts at once, and starts the count again where that is asked for', () => {
  const { rerender } = render(timer({ initialSeconds: 60, autoStart: true }));
  expect(after(2)).toBe('59, 58');
  rerender(timer({ initialSeconds: 30, autoStart: true }));
  expect(after(1.5)).toBe('29');
  rerender(timer({ initialSeconds: 20, autoStart: true, isUpdateTime: true }));
  expect(after(0.9)).toBe('');
  expect(after(0.1)).toBe('19');
  screen.unmount();
  expect(after(5)).toBe('');
});

test('started from nothing, it never ends', () => {
  render(timer({ autoStart: true }));
  expect(after(5)).toBe('-1');
});

test('time spent outside the app counts', () => {
  render(timer({ initialSeconds: 5, autoStart: true }));
  expect(after(1.5)).toBe('4');
  jest.setSystemTime(Date.now() + 2000); // the phone lets the app sleep
  expect(after(0.5)).toBe('3, 2, 1');
  jest.setSystemTime(Date.now() - 3_600_000); // the student sets the clock back
  expect(after(2)).toBe('0, end 0');
});

test('shows the time as a clock or as a number', () => {
  render(timer({ initialSeconds: 3725, formatTime: 'hh:mm:ss', autoStart: true }));
  expect(screen.getByRole('timer')).toHaveTextContent('1:02:05');
  after(1);
  expect(screen.getByRole('timer')).toHaveTextContent('1:02:04');
  screen.rerender(timer({ initialSeconds: 3725 }));
  expect(screen.getByRole('timer')).toHaveTextContent('3725');
});
