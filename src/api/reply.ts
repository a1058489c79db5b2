import { anything, number, optional, record, text, withDefault } from '@/common/read';

/** What every answer of the back-end looks like. Code 0 is success, -1 a refusal whose `msg` is for the student. */
export const reply = withDefault(
  record({ code: optional(number), msg: withDefault(text, ''), data: anything }),
  { msg: '' },
);
