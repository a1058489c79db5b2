import { Loader } from '@/common/facades';
import { navigate } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { isMaintenanceScreen } from '@/common/utility/maintenance';
import { remoteConfig } from '@/platform/remoteConfig';

/** Lets the institute stop old versions, or the whole app for a while. Without an answer the app goes on. */
export async function firebaseData() {
  const config = await remoteConfig.load().catch(() => undefined);
  if (!config) return;
  runtime.config = config;
  if (!isMaintenanceScreen()) return;
  Loader.isLoading(false);
  navigate();
}
