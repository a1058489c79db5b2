import { replaceHtmlFromString } from '@/common/utility/text';

/** The paragraphs of a text, which the server marks with tags. */
export const toParagraphs = (html: string): string[] =>
  html
    .split('</p><p>')
    .map((paragraph) => replaceHtmlFromString(paragraph).trim())
    .filter(Boolean);
