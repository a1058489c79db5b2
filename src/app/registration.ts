import { Platform } from 'react-native';

import { Storage } from '@/common';
import { runtime } from '@/common/runtime';
import { changeLanguage } from '@/localisation';
import { push } from '@/platform/push';

export const restoreLanguage = async () => changeLanguage(await Storage.getLanguage());

/** Makes this phone known to the push service; signing in tells the institute of it. */
export async function registerForPush() {
  push.start();
  push.tag({ platform: Platform.OS });
  push.onSubscription(({ id, token }) => (runtime.pushData = { pushToken: id, userId: token }));
  await push.askPermission();
}
