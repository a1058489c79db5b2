import { dayFirst, UtcToLocalTime } from '@/common/utility/time';

/** The student's day at a time of the server, as "29-02-2024"; nothing when there is no such time. */
export function localDay(time: string, separator = '-'): string {
  const local = time && UtcToLocalTime(time);
  return /^\d/.test(local) ? dayFirst(local, separator) : '';
}
