import { PartClock } from './PartClock';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

test('the time of a part stands still while a typed task shows its own, and pays for it once', () => {
  const onEnd = jest.fn();
  const clock = new PartClock(1000, 100, onEnd);
  clock.run();
  expect([clock.shown.now(), clock.timeUsed]).toEqual([0, 100]);
  pass(50);
  expect(clock.shown.now()).toBe(150);

  clock.stop();
  pass(500);
  const redraw = jest.fn();
  clock.shown.subscribe(redraw);
  clock.charge(600);
  expect(redraw).toHaveBeenCalled(); // no second may follow
  expect([clock.shown.now(), clock.timeUsed]).toEqual([600, 600]);
  clock.run();
  clock.run();
  pass(399);
  expect([clock.shown.now(), clock.isUp]).toEqual([999, false]);
  pass(10);
  expect([clock.shown.now(), clock.isUp, onEnd.mock.calls.length]).toEqual([1000, true, 1]);
  clock.run();
  pass(10);
  expect(clock.shown.now()).toBe(1000);
});

test.each([
  ['a time that was used up before', new PartClock(60, 70, () => {}), true, 60],
  ['no budget', new PartClock(0, 0, () => {}), false, 0],
])('nothing runs with %s', (_, clock, isUp, shown) => {
  clock.run();
  pass(5);
  expect([clock.shown.now(), clock.isUp]).toEqual([shown, isUp]);
});
