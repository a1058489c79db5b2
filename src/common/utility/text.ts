import { otherCharacters } from './keptCharacters';

let unwanted: RegExp | undefined;

/** What a student may type as an answer: letters, numbers, punctuation and spaces. */
export function removeEmojis(text: string): string {
  unwanted ??= otherCharacters();
  return text.replace(unwanted, '');
}

/** For what students write to one another: marks and joiners that belong to a letter stay, as Hindi needs them. */
export const cleanComment = (text: string): string =>
  text
    .split(/(\p{L}[\p{M}\u200C\u200D]+)/u)
    .map((part, index) => (index % 2 ? part : removeEmojis(part)))
    .join('');

/** Turns the line breaks and paragraphs of HTML into plain ones; other tags stay. */
export const detectHtmlTag = (html: string): string =>
  html
    .replaceAll('<br>', '\n')
    .replaceAll('<br/>', '\n')
    .replaceAll('</p><p>', '\n\n')
    .replaceAll('<p>', '')
    .replaceAll('</p>', '');

export { withoutTags as replaceHtmlFromString } from '@/marking/questionText';

/** "Version 1.0": only some languages keep the blank at the end of such a label. */
export const withValue = (label: string, value: string | number): string =>
  `${label.trimEnd()} ${value}`;

export const capitalizeWordFirstCharacter = (text?: string | null): string =>
  (text ?? '').replace(/(?<=^| )[^ ]/gu, (first) => first.toUpperCase());

/** Digits and signs count as uppercase. */
export function checkLetterCase(text: string) {
  if (text === text.toUpperCase()) return 'Uppercase';
  return text === text.toLowerCase() ? 'Lowercase' : 'Not a valid letter';
}

/** Whether a whole number stands in the text as a word of its own. */
export const checkIsNumberOrNot = (text: string): boolean => /\b\d+\b/.test(text);
