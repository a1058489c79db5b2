import { text } from '@/localisation';
import { files } from '@/platform/files';

import { ProgressLoader } from './facades';
import { showToast } from './toast';
import { setTimeoutMethod } from './utility/device';
import { toFileName } from './utility/files';

/** Shows how far it is. Nothing comes of a download that breaks off. */
async function download(address: string, path: string): Promise<string | undefined> {
  ProgressLoader.onProgress(0);
  ProgressLoader.isLoading(true);
  try {
    return await files.download(address, path, (fraction) =>
      ProgressLoader.onProgress(Math.round(fraction * 100)),
    );
  } catch {
    return undefined;
  } finally {
    ProgressLoader.isLoading(false);
  }
}

/** Opens a file of the web in another app. It stays on the phone: the next time it opens at once. */
export async function openDownload(address: string): Promise<void> {
  const path = toFileName(address);
  const found = await files.find(path).catch(() => undefined);
  const file = found ?? (await download(address, path));
  if (!file) return;
  await setTimeoutMethod(500); // iOS opens nothing while the indicator leaves
  await files.open(file).catch(() => showToast(text('VEXA_323')));
}
