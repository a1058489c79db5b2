/*
 * Marked answers are texts with tags in them. The phone marks choices, blanks and orders:
 * "[[CORRECT]]B[[/CORRECT]][[WRONG]]D[[/WRONG]]". The server marks what was spoken in the same way, and what was
 * written with "<wrong>teh</wrong>". Whatever the tags are like, all of the text can be shown.
 */

const squareTag = /\[\[(\/?\w+)\]\]/;
const angleTag = /<(\/?[\w-]+)>/;

/** The texts between the tags, each with the tag before it: "wrong", "/wrong", or nothing at the start. */
function splitAtTags(text: string, tag: RegExp): { tag: string; text: string }[] {
  const [start = '', ...rest] = text.split(tag);
  const pieces = [{ tag: '', text: start }];
  for (let at = 0; at < rest.length; at += 2)
    pieces.push({ tag: rest[at] ?? '', text: rest[at + 1] ?? '' });
  return pieces;
}

export type Mark = 'correct' | 'wrong' | 'average';
const marks: readonly string[] = ['correct', 'wrong', 'average'] satisfies Mark[];
const isMark = (name: string): name is Mark => marks.includes(name);

/** An option, a word or a position; without a mark it is neither right nor wrong. */
export type AnswerPart = { text: string; mark?: Mark };

/** `[{ text: 'B', mark: 'correct' }]` gives "[[CORRECT]]B[[/CORRECT]]". */
export const writeAnswerMarkup = (parts: readonly AnswerPart[]): string =>
  parts
    .map(({ text, mark }) => {
      const tag = mark?.toUpperCase();
      return tag ? `[[${tag}]]${text}[[/${tag}]]` : text;
    })
    .join('');

export function readAnswerMarkup(markup = ''): AnswerPart[] {
  let mark: Mark | undefined;
  return splitAtTags(markup, squareTag).flatMap(({ tag, text }) => {
    const name = tag.toLowerCase();
    if (isMark(name)) mark = name;
    else if (name === `/${mark}`) mark = undefined;
    return text === '' ? [] : mark ? { text, mark } : { text };
  });
}

/** What was heard of a student. Marked from its first word on, it begins with a capital letter. */
export function readTranscript(markup?: string): AnswerPart[] {
  const [first, ...others] = readAnswerMarkup(markup);
  if (!first?.mark) return first ? [first, ...others] : [];
  // Wrong words count one by one.
  const beginnings = first.mark === 'wrong' ? /(?<=^\s*)\S/u : /(?<!\S)\S/gu;
  const text = first.text.replace(beginnings, (letter) => letter.toUpperCase());
  return [{ ...first, text }, ...others];
}

/** `slip`: a small letter where the sentence begins, or a full stop that is missing. Blanks are nothing. */
export type DictationPart = { text: string; mark?: 'correct' | 'wrong' | 'missed' | 'slip' };

/** A sentence written from dictation, with the words that are missing in it. */
export function readDictationMarkup(markup = ''): DictationPart[] {
  let isBeginningSeen = false;
  const judge = (word: string, tag: string): DictationPart[] => {
    if (!word.trim()) return word ? [{ text: word }] : [];
    if (tag === 'correct') return [{ text: word, mark: word === '.' ? 'slip' : 'missed' }];
    const mark = tag === 'wrong' ? 'wrong' : 'correct';
    if (!isBeginningSeen && (tag === 'wrong' || tag === 'match')) {
      isBeginningSeen = true;
      const [, letter, rest = ''] = /^(\p{Ll})(.*)/u.exec(word) ?? [];
      if (letter)
        return [
          { text: letter, mark: 'slip' },
          { text: rest, mark },
        ];
    }
    return [{ text: word, mark }];
  };
  return splitAtTags(markup.trim(), angleTag).flatMap(({ tag, text }) =>
    text.split(/(\s+)/).flatMap((word) => judge(word, tag)),
  );
}

/** An error has its place among all errors of the text, under which it is explained. */
export type WrittenPart = { text: string; error?: number };

/** A written answer. Line breaks and paragraphs are still HTML; an error may be blanks, or nothing at all. */
export function readErrorMarkup(markup = ''): WrittenPart[] {
  let errors = 0;
  return splitAtTags(markup.trim(), angleTag).flatMap(({ tag, text }): WrittenPart[] => {
    if (tag === 'wrong') return [{ text, error: errors++ }];
    const texts = tag === '' || tag === '/wrong' ? [text] : [`<${tag}>`, text];
    return texts.filter(Boolean).map((plain) => ({ text: plain }));
  });
}
