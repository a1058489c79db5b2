/** What a student has said so far. */
export type Spoken = { finished: string; unfinished: string };

export const silence: Spoken = { finished: '', unfinished: '' };

/** Words that the recogniser may still correct. */
export const hearPartly = (spoken: Spoken, words: string): Spoken => ({
  ...spoken,
  unfinished: words,
});

/** A phrase is over: as it was recognised at last, or as far as it was heard. */
export const finishPhrase = (spoken: Spoken, words = spoken.unfinished): Spoken => ({
  finished: `${spoken.finished} ${words}`.trim(),
  unfinished: '',
});

export const spokenText = (spoken: Spoken): string => finishPhrase(spoken).finished;
