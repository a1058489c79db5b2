/** What a student has said so far. */
export type Spoken = {
  finished: string;
  /** Phrases that the recogniser has left behind without finishing them. */
  left: string;
  unfinished: string;
};

export const silence: Spoken = { finished: '', left: '', unfinished: '' };

const join = (...texts: string[]) => texts.filter(Boolean).join(' ');
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}\p{N}']+/u)
    .filter(Boolean);

/** After a pause some iPhones go back to a word or two, and never finish the phrase before. */
function beginsAnew(words: string, before: string): boolean {
  const count = wordsOf(words).length;
  return count <= 2 && wordsOf(before).length >= count + 2;
}

/** Whether a text tells once more what was left behind, give or take a corrected word. */
function repeats(words: string, left: string): boolean {
  const now = wordsOf(words);
  const before = wordsOf(left);
  return before.filter((word, i) => word === now[i]).length > before.length * 0.7;
}

/** Words that the recogniser may still correct. */
export function hearPartly(spoken: Spoken, words: string): Spoken {
  const { finished, left, unfinished } = spoken;
  if (beginsAnew(words, unfinished))
    return { finished, left: join(left, unfinished), unfinished: words };
  return { finished, left: repeats(words, left) ? '' : left, unfinished: words };
}

/** A phrase is over: as it was recognised at last, or as far as it was heard. */
export function finishPhrase(spoken: Spoken, words = spoken.unfinished): Spoken {
  const left = repeats(words, spoken.left) ? '' : spoken.left;
  return { ...silence, finished: join(spoken.finished, left, words) };
}

export const spokenText = (spoken: Spoken): string => finishPhrase(spoken).finished;
