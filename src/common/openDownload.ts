import { text } from '@/localisation';
import { files } from '@/platform/files';

import { ProgressLoader } from './facades';
import { showToast } from './toast';
import { setTimeoutMethod, tellFailure } from './utility/device';
import { getFileName, isFileName, isSignInPage, PHONE_FULL } from './utility/files';

/** A download of which nothing has come for so long has died. */
const PATIENCE = 30_000;

/** A few letters that no other name is likely to have. */
const markOf = (name: string) => {
  const mark = [...name].reduce(
    (sum, letter) => Math.imul(sum ^ (letter.codePointAt(0) ?? 0), 0x01000193),
    0x811c9dc5,
  );
  return (mark >>> 0).toString(36);
};

/** "Week 12/03.pdf" and "Week 19/03.pdf" are two documents: a mark keeps their copies apart. */
const toCopyName = (name: string) => {
  const last = getFileName(name);
  const isPart = /[^./]/.test(name.slice(0, name.length - last.length));
  return isPart && isFileName(last) ? `${markOf(name)}-${last}` : last;
};

/** In place of a document, servers send pages that say why there is none: such a one would stay on the phone. */
async function isWhatItSays(path: string): Promise<boolean> {
  const isDocument = /\.pdf$/i.test(path)
    ? (await files.beginning(path)).includes('%PDF')
    : !(await isSignInPage(path));
  if (!isDocument) await files.remove(path);
  return isDocument;
}

/** A copy from an earlier time. */
async function findCopy(path: string): Promise<string | undefined> {
  const file = await files.find(path);
  return file && (await isWhatItSays(path)) ? file : undefined;
}

/** Shows how far it is. Nothing comes of a download that breaks off. */
async function download(address: string, path: string): Promise<string | undefined> {
  const patience = new AbortController();
  const giveUp = () => patience.abort();
  let clock = setTimeout(giveUp, PATIENCE);
  const onProgress = (fraction?: number) => {
    clearTimeout(clock);
    clock = setTimeout(giveUp, PATIENCE);
    ProgressLoader.onProgress(fraction === undefined ? '' : Math.round(fraction * 100));
  };
  ProgressLoader.onProgress(0);
  ProgressLoader.isLoading(true);
  try {
    const file = await files.download(address, path, onProgress, patience.signal);
    return (await isWhatItSays(path)) ? file : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(clock);
    ProgressLoader.isLoading(false);
  }
}

/**
 * Opens a file of the web in another app. It stays on the phone: the next time it opens at once. Files of one
 * name share their copy; without a name, the end of the address is theirs.
 */
export async function openDownload(address: string, name?: string): Promise<void> {
  const path = name === undefined ? getFileName(address) : toCopyName(name);
  if (!isFileName(path)) return tellFailure();
  const found = await findCopy(path).catch(() => undefined);
  const file = found ?? (await download(address, path));
  if (!file) return files.isPhoneFull() ? showToast(PHONE_FULL) : tellFailure();
  await setTimeoutMethod(500); // iOS opens nothing while the indicator leaves
  await files.open(file).catch(() => showToast(text('VEXA_323')));
}
