import { ask } from '@/api/ask';
import type { Fields } from '@/api/fields';
import { whileBusy } from '@/common/facades';
import { anything, type Reader } from '@/common/read';
import { requireOnline } from '@/common/utility/device';

type Options = { read?: Reader<unknown>; how?: 'json' | 'form' };

/** The app is covered until the change is made: another one can only come from a double tap. */
let isChanging = false;

/**
 * Asks for a change, such as a like or a deletion, and covers the app meanwhile. True when the server agrees; else
 * the student has been told why.
 */
export async function changeOnServer(
  path: string,
  fields: Fields,
  { read = anything, how }: Options = {},
): Promise<boolean> {
  if (isChanging) return false;
  isChanging = true;
  const send = async () =>
    (await requireOnline()) &&
    (await ask(path, fields, { read, how, tell: 'always' })) !== undefined;
  return whileBusy(send()).finally(() => (isChanging = false));
}
