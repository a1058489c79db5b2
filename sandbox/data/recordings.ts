import type { Voice } from '../speech.ts';
import { lectures } from './texts/lectures.ts';
import { dictations, shortQuestions, spokenSentences, unfinished } from './texts/sentences.ts';
import { situations } from './texts/situations.ts';
import { plain } from './texts/topic.ts';

export interface Recording {
  text: string;
  voice?: Voice;
  /** In place of the last words. */
  beep?: boolean;
}

/** Read by further speakers. */
export const inSeveralVoices = () =>
  lectures.slice(0, 2).flatMap(({ paragraphs }) => paragraphs.map(({ text }) => plain(text)));

/** All that is heard in the sandbox. */
export const recordings = (): Recording[] => [
  ...lectures.flatMap(({ paragraphs }) => paragraphs.map(({ text }) => ({ text: plain(text) }))),
  ...inSeveralVoices().flatMap((text): Recording[] => [
    { text, voice: 'rms' },
    { text, voice: 'awb' },
  ]),
  ...spokenSentences.map(([, text]) => ({ text })),
  ...dictations.map(([, text]) => ({ text })),
  ...shortQuestions.flatMap(([, text, answer]) => [{ text }, { text: answer }]),
  ...situations.map(([, situation]) => ({ text: situation })),
  ...unfinished.map(({ text }) => ({ text, beep: true })),
];
