/*
 * Speaks the sandbox's texts: `npx node sandbox/makeSpeech.ts`, needed only after such a text has changed.
 * It wants ffmpeg with flite, and sox.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import './data/questions.ts'; // says what is heard
import { unfinished } from './data/texts/sentences.ts';
import { recordings, speechFolder } from './speech.ts';

const folder = mkdtempSync(join(tmpdir(), 'speech-'));
const inFolder = (name: string) => join(folder, name);
const text = inFolder('text.txt');
const voiced = inFolder('voiced.wav');
const polished = inFolder('polished.wav');
const beep = inFolder('beep.wav');

const run = (program: string, ...words: string[]) =>
  execFileSync(program, words.join(' ').split(' '));
run('sox', '-n -r 16000 -b 16', beep, 'synth 0.6 sine 880 vol 0.25 fade 0.02 0.6 0.02');

const pace = { slt: 0.88, rms: 0.97, awb: 0.93 };

mkdirSync(speechFolder, { recursive: true });
const existing = new Set(readdirSync(speechFolder));
for (const [clip, { text: words, voice }] of recordings) {
  const name = `${clip}.mp3`;
  if (existing.delete(name)) continue;

  writeFileSync(text, words);
  const source = `flite=textfile=${text}:voice=${voice}`;
  run('ffmpeg', '-loglevel error -y -f lavfi -i', source, voiced);
  // At a lecturer's pace, without rumble, with clear consonants, and with a breath around it.
  const tempo = `tempo -s ${pace[voice]}`;
  run('sox', voiced, polished, `${tempo} highpass 90 treble 2 2500 norm -2 pad 0.2 0.4`);
  // In place of the last words.
  const hasBeep = unfinished.some((sentence) => sentence.text === words);
  if (hasBeep) run('sox', polished, beep, voiced);
  const format = '-ar 16000 -b:a 24k -reservoir 0 -write_xing 0 -id3v2_version 0';
  const finished = hasBeep ? voiced : polished;
  run('ffmpeg', '-loglevel error -y -i', finished, format, join(speechFolder, name));
}
for (const name of existing) rmSync(join(speechFolder, name));
rmSync(folder, { recursive: true });
