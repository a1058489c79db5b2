/** In large and small letters. */
export const writtenWordsOf = (text: string): string[] =>
  text.replaceAll(/<[^>]*>/g, ' ').match(/[a-z0-9]+(?:['-][a-z0-9]+)*/gi) ?? [];

export const wordsOf = (text: string): string[] => writtenWordsOf(text.toLowerCase());

/** The words that carry a text's meaning, each once. */
export const keyWordsOf = (text: string) =>
  new Set(wordsOf(text).filter((word) => word.length > 4));

export const share = (part: number, whole: number) => (whole ? Math.min(1, part / whole) : 0);

export interface Compared {
  word: string;
  /** Both have it, only the expected text has it, or only the given one. */
  found: 'same' | 'missed' | 'extra';
}

const isSame = (one = '', other = '') => one.toLowerCase() === other.toLowerCase();

/** Lays two texts side by side so that as many words as possible agree. */
export function compareWords(expected: string[], given: string[]): Compared[] {
  // agreeing[i][j]: how many words agree from the i-th expected and the j-th given word on
  const agreeing = Array.from({ length: expected.length + 1 }, () =>
    Array.from({ length: given.length + 1 }, () => 0),
  );
  const from = (i: number, j: number) => agreeing[i]?.[j] ?? 0;
  for (let i = expected.length - 1; i >= 0; i--)
    for (let j = given.length - 1; j >= 0; j--)
      agreeing[i]![j] = isSame(expected[i], given[j])
        ? 1 + from(i + 1, j + 1)
        : Math.max(from(i + 1, j), from(i, j + 1));

  const compared: Compared[] = [];
  let [i, j] = [0, 0];
  while (i < expected.length || j < given.length) {
    const [wanted = '', got = ''] = [expected[i], given[j]];
    if (i < expected.length && isSame(wanted, got)) {
      compared.push({ word: got, found: 'same' });
      i++;
      j++;
    } else if (j >= given.length || (i < expected.length && from(i + 1, j) >= from(i, j + 1))) {
      compared.push({ word: wanted, found: 'missed' });
      i++;
    } else {
      compared.push({ word: got, found: 'extra' });
      j++;
    }
  }
  return compared;
}
