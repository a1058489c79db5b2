import {
  appendZeroForSingleDigit,
  clockText,
  dateToCounter,
  getMinuteToSeconds,
  secondsTommss,
  UtcToLocalTime,
} from './time';

test('seconds as a student reads them', () => {
  const texts = [0, 5, 59, 60, 61, 600, 3725, 6000, -1].map((seconds) => [
    secondsTommss(seconds),
    clockText(seconds),
  ]);
  expect(texts).toEqual([
    ['00:00', '00:00'],
    ['00:05', '00:05'],
    ['00:59', '00:59'],
    ['01:00', '1:00'],
    ['01:01', '1:01'],
    ['10:00', '10:00'],
    ['62:05', '1:02:05'],
    ['100:00', '1:40:00'],
    ['00:00', '00:00'],
  ]);
  expect([3600, 0, 86400 * 12 + 61].map(dateToCounter)).toEqual([
    ['', '01', '', ''],
    ['', '', '', ''],
    ['12', '', '01', '01'],
  ]);
  expect([7, 12, 0].map(appendZeroForSingleDigit)).toEqual(['07', 12, '00']);
});

test('saved times are read back, and anything else counts as none', () => {
  const saved = ['02:30', '80:00', '1:02:03', '', '5', '5:', ':5', 'a:10', '10:b'];
  expect(saved.map(getMinuteToSeconds)).toEqual([150, 4800, 62, 0, 0, 0, 0, 0, 0]);
});

test('a time of the server is the same moment on the clock of the student', () => {
  const local = UtcToLocalTime('2026-05-01 10:00:00');
  expect(local).toMatch(/^2026-0\d-\d\dT\d\d:\d\d:00[+-]\d\d:\d\d$/);
  expect(Date.parse(local)).toBe(Date.UTC(2026, 4, 1, 10));
});
