import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** 65 gives "01:05"; the minutes go on past 59, and a count that has run out shows "00:00". */
export function secondsTommss(seconds: number): string {
  const left = Math.max(0, seconds);
  return `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`;
}

/** As a clock on the wall of an exam room: "1:05:09", "5:07", "00:09". */
export function clockText(seconds: number): string {
  const left = Math.max(0, seconds);
  const [hours, minutes] = [Math.floor(left / 3600), Math.floor((left % 3600) / 60)];
  const end = twoDigits(left % 60);
  if (hours) return `${hours}:${twoDigits(minutes)}:${end}`;
  return `${minutes || '00'}:${end}`;
}

/** The seconds of a text such as "02:30"; 0 when there is no time in it. */
export function getMinuteToSeconds(text: string): number {
  const [, minutes, seconds] = /^(\d+):(\d+)(:|$)/.exec(text) ?? [];
  return minutes && seconds ? Number(minutes) * 60 + Number(seconds) : 0;
}

/** Days, hours, minutes and seconds, each with two digits, or empty when there are none. */
export const dateToCounter = (seconds: number): [string, string, string, string] => {
  const digits = (count: number) => (count >= 1 ? twoDigits(Math.floor(count)) : '');
  return [
    digits(seconds / 86400),
    digits((seconds % 86400) / 3600),
    digits((seconds % 3600) / 60),
    digits(seconds % 60),
  ];
};

/** A time of the server on the clock of the student, with its offset: "2026-05-01T15:30:00+05:30". */
export const UtcToLocalTime = (time?: string | number | Date): string =>
  dayjs.utc(time).local().format();

export const appendZeroForSingleDigit = (count: number): string | number =>
  count < 10 ? `0${count}` : count;

/** The day of "2026-05-01 08:00:00" as "01-05-2026". */
export const dayFirst = (date: string, separator = '-'): string =>
  date.slice(0, 10).split('-').toReversed().join(separator);
