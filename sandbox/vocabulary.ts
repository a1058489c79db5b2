import type { VocabularyType, VocabWord, WordKnownCount } from '../src/api/records/study.ts';
import { dictionary } from './data/dictionary.ts';
import type { Student } from './state.ts';

const all = Object.keys(dictionary);
/** The words that the questions of a type use. */
const used: Record<Exclude<VocabularyType, 'my_vocab'>, string[]> = {
  q_reading_read_fill_blank: all.slice(0, 8),
  q_reading_read_write_blank: all.slice(8, 11),
  q_reading_read_write_blank_pte_core: [],
  q_listening_write_dictation: all.slice(11, 56),
  q_listening_fill_blank: all.slice(56, 76),
};

const listsOf = ({ practice }: Student) => ({ ...used, my_vocab: [...practice.words] });

const wordsIn = (student: Student, type: string): VocabWord[] => {
  const words = Object.entries(listsOf(student)).find(([name]) => name === type)?.[1] ?? [];
  return words.map((word) => {
    const mark = student.practice.marks.get(`${type} ${word}`);
    return { word, isKnown: mark === 'known' ? 1 : 0, isUnKnown: mark === 'unknown' ? 1 : 0 };
  });
};

/** "all", "known" or "unknown" words of a list. */
export function findWords(student: Student, type: string, filter: string): VocabWord[] {
  const words = wordsIn(student, type);
  if (filter === 'known') return words.filter(({ isKnown }) => isKnown);
  return filter === 'unknown' ? words.filter(({ isUnKnown }) => isUnKnown) : words;
}

export const countWords = (student: Student): Record<string, WordKnownCount> =>
  Object.fromEntries(
    Object.keys(listsOf(student)).map((type) => {
      const { length: totalCount } = findWords(student, type, 'all');
      return [type, { totalCount, knownCount: findWords(student, type, 'known').length }];
    }),
  );

export function markWord({ practice }: Student, type: string, word: string, mark: string) {
  if (mark === 'remove') practice.words.delete(word);
  else practice.marks.set(`${type} ${word}`, mark);
}
