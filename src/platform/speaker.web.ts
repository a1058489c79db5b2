import type { Speaker } from './speaker';

let spoken = '';

/** For tests: what the phone said last. */
export const lastSpoken = () => spoken;

export const speaker: Speaker = {
  speak(text) {
    spoken = text;
    // Not every browser has a voice.
    if ('speechSynthesis' in globalThis) speechSynthesis.speak(new SpeechSynthesisUtterance(text));
  },
};
