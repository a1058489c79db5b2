import type { Reader } from '../src/common/read.ts';

/** What a field of a call has to be. The app reads the answers with the same readers. */
export {
  count,
  dictionary,
  number,
  optional,
  record,
  text,
  withDefault,
} from '../src/common/read.ts';
export type { Read, Reader } from '../src/common/read.ts';

/** A form sends "true" and "false" as texts. */
export const yesOrNo: Reader<boolean> = (value) => {
  if (value === true || value === 'true') return true;
  if (value === false || value === 'false') return false;
  throw new TypeError('neither yes nor no');
};

export const file: Reader<File> = (value) => {
  if (value instanceof File) return value;
  throw new TypeError('no file');
};

/** May be left out, but not sent as anything else than a file. */
export const fileIfAny: Reader<File | undefined> = (value) =>
  value === undefined ? undefined : file(value);
