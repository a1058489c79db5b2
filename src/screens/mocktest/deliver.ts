import { APICall } from '@/api';
import { reply } from '@/api/reply';
import { showToast } from '@/common/toast';

import type { AnswerMessage } from './mockTask';

/** Sends an answer. Tells whether the server has it: a refusal, too, is an answer, and the student reads why. */
export async function deliver({ path, fields }: AnswerMessage): Promise<boolean> {
  const { statusCode, data } = await APICall('post', fields, path, null, true);
  const { code, msg } = reply(data);
  if (code === -1) showToast(msg);
  return statusCode < 500;
}
