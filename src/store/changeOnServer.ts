import { ask } from '@/api/ask';
import type { Fields } from '@/api/fields';
import { PATIENCE, whileBusy } from '@/common/facades';
import { anything, type Reader } from '@/common/read';
import { requireOnline } from '@/common/utility/device';

type Options = { read?: Reader<unknown>; how?: 'json' | 'form' };

/** Changes on their way to the server. */
const changes = new Map<string, Promise<boolean>>();

/**
 * Asks for a change, such as a like or a deletion, and covers the app meanwhile. True when the server agrees; else
 * the student has been told why. Whoever asks for the same once more, by a double tap or after a look at another app,
 * waits for the first.
 */
export async function changeOnServer(
  path: string,
  fields: Fields,
  { read = anything, how }: Options = {},
): Promise<boolean> {
  const name = JSON.stringify([path, fields]);
  const first = changes.get(name);
  if (first) return whileBusy(first).then(() => false);
  const send = async () =>
    (await requireOnline()) &&
    (await ask(path, fields, { read, how, tell: 'always', patience: PATIENCE })) !== undefined;
  const change = send().finally(() => changes.delete(name));
  changes.set(name, change);
  return whileBusy(change);
}
