import { Loader, Utility } from '@/common';
import { navigate } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { remoteConfig } from '@/platform/remoteConfig';

/** Lets the institute stop old versions, or the whole app for a while. Without an answer the app goes on. */
export async function firebaseData() {
  const config = await remoteConfig.load().catch(() => undefined);
  if (!config) return;
  runtime.config = config;
  if (!Utility.isMaintenanceScreen()) return;
  Loader.isLoading(false);
  navigate();
}
