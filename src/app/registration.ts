import { Platform } from 'react-native';

import { runtime } from '@/common/runtime';
import { push } from '@/platform/push';

/** Makes this phone known to the push service; signing in tells the institute of it. */
export async function registerForPush() {
  push.start();
  push.tag({ platform: Platform.OS });
  push.onSubscription(({ id, token }) => (runtime.pushData = { pushToken: id, userId: token }));
  await push.askPermission();
}
