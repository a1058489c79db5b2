import dayjs from 'dayjs';

import { dayFirst, UtcToLocalTime } from '@/common/utility/time';

/** When an entry was written, on the student's clock. */
export const writtenAt = (date_created: string) =>
  date_created && dayjs(UtcToLocalTime(date_created)).format('DD/MM/YYYY hh:mm');

/** When and where a question was met in the exam, as far as that is known: "09/03/2024  India/Punjab". */
export const metAt = (exam_date: string, exam_venue_name: string) =>
  exam_date &&
  [dayFirst(exam_date, '/'), /[^/]/.test(exam_venue_name) && exam_venue_name]
    .filter(Boolean)
    .join('  ');
