import { reply } from '@/api/reply';
import { APICall } from '@/api/request';
import { showToast } from '@/common/toast';

import type { AnswerMessage } from './mockTask';

/** What became of an answer. Why the server has refused it, the student has read. */
type Delivery = 'taken' | 'refused' | 'lost';

export async function deliver({ path, fields }: AnswerMessage): Promise<Delivery> {
  const { statusCode, data } = await APICall('post', fields, path, null, true);
  const { code, msg } = reply(data);
  if (code === -1) showToast(msg);
  if (statusCode >= 500) return 'lost';
  return code === -1 ? 'refused' : 'taken';
}
