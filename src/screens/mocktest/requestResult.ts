import { ask } from '@/api/ask';
import { mockTestEndPoint } from '@/api/mockTestEndPoints';
import { anything } from '@/common/read';
import { watchStudent } from '@/common/runtime';
import { setTimeoutMethod } from '@/common/utility/device';

import { runningIds, runningTest } from './runningTest';

const MORE_TRIES = 2;
const PAUSE = 5000;

/**
 * Has the answers marked: without it, the score never comes. Nobody has to wait for more than the first try; the
 * others go on behind the next screen.
 */
export async function requestResult(): Promise<void> {
  const { kind, pte_mode } = runningTest();
  const path = mockTestEndPoint(kind, 'processResult', pte_mode);
  const ids = runningIds();
  const hasLeft = watchStudent();
  const request = () => ask(path, ids, { read: anything, how: 'form' });

  async function tryAgain() {
    for (let tries = 0; tries < MORE_TRIES; tries++) {
      await setTimeoutMethod(PAUSE);
      if (hasLeft() || (await request())) return;
    }
  }
  if (!(await request())) void tryAgain();
}
