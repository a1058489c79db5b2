import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';

import { fileAddress } from './answers.ts';

export type Voice = 'slt' | 'rms' | 'awb';
export const speechFolder = 'sandbox/speech';

/** A recording is named after its words: where a text has changed, its old recording is not found. */
export const clipOf = (text: string, voice: Voice = 'slt') =>
  createHash('sha256').update(`${voice}: ${text}`).digest('hex').slice(0, 10);

/** The address at which texts are heard one after the other. */
export const spoken = (texts: string[], voice?: Voice) =>
  fileAddress(`speech/${texts.map((text) => clipOf(text, voice)).join('-')}.mp3`);

/** The recordings have frames of one size and no headers, so that they can simply be joined. */
export async function joinClips(names: string): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const clips = names.split('-').map((name) => readFile(`${speechFolder}/${name}.mp3`));
  return Promise.all(clips).then(
    (all) => new Uint8Array(Buffer.concat(all)),
    () => undefined,
  );
}
