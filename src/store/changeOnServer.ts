import { ask } from '@/api';
import type { Fields } from '@/api/fields';
import { whileBusy } from '@/common/facades';
import { anything, type Reader } from '@/common/read';
import { requireOnline } from '@/common/utility/device';

type Options = { read?: Reader<unknown>; how?: 'json' | 'form'; tell?: 'always' };

/** Asks for a change, such as a like or a deletion, and covers the app meanwhile. True when the server agrees. */
export function changeOnServer(
  path: string,
  fields: Fields,
  { read = anything, ...options }: Options = {},
): Promise<boolean> {
  const send = async () =>
    (await requireOnline()) && (await ask(path, fields, { read, ...options })) !== undefined;
  return whileBusy(send());
}
