import { ask } from '@/api';
import type { Fields } from '@/api/fields';
import { whileBusy } from '@/common/facades';
import { anything } from '@/common/read';
import { requireOnline } from '@/common/utility/device';

type Options = { how?: 'json' | 'form'; tell?: 'always' };

/** Asks for a change, such as a like or a deletion, and covers the app meanwhile. True when the server agrees. */
export async function changeOnServer(
  path: string,
  fields: Fields,
  options: Options = {},
): Promise<boolean> {
  if (!(await requireOnline())) return false;
  const answer = await whileBusy(ask(path, fields, { read: anything, ...options }));
  return answer !== undefined;
}
