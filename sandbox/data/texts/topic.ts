/** One of several answers is right. */
export interface Choice {
  ask: string;
  right: string;
  wrong: string[];
}

/**
 * A text from which many questions are made. A word that can become a blank stands as
 * `{right|wrong|wrong|wrong}`, between blanks only: the app shows nothing that touches it.
 */
export interface Topic {
  title: string;
  /** Each can stand alone, to be read aloud in some 25 seconds. */
  paragraphs: { title: string; text: string }[];
  question: Choice;
  facts: { right: string[]; wrong: string[] };
  summary?: { right: string; wrong: string[] };
}

const gap = /\{([^}]*)\}/g;

export const plain = (text: string) => text.replaceAll(gap, (_, words) => words.split('|')[0]);

/** The choices for each blank, the right one first. */
export const gapsOf = (text: string): string[][] =>
  [...text.matchAll(gap)].map(([, words = '']) => words.split('|'));

export const withGaps = (text: string, draw: (words: string[]) => string) =>
  text.replaceAll(gap, (_, words) => draw(words.split('|')));
