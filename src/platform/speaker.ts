import * as Speech from 'expo-speech';

export interface Speaker {
  /** Reads a word aloud in the phone's own voice. */
  speak(text: string): void;
}

export const speaker: Speaker = { speak: (text) => Speech.speak(text) };
