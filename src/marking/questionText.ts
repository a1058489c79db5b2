/*
 * The server sends texts as HTML. As plain text, a question shows its paragraphs; where there are blanks to fill or
 * wrong words to find, it is cut into paragraphs and words.
 */

/** No tags at all: what stands between them runs on. */
export const withoutTags = (html: string): string =>
  html.replace(/<\/?[^>]+(>|$)/g, '').replaceAll('\u00A0', ' ');

/** Each tag begins a new line, bold words included. */
export const tagsToLines = (html: string): string => html.replace(/<[^>]*>?/g, '\n');

const betweenParagraphs = /<\/p>\s*<p>/gi;

/** An empty line between paragraphs; tags other than theirs are shown. */
export const toPassage = (html: string): string =>
  html.replace(betweenParagraphs, '\n\n').replace(/<\/?p>/gi, '');

/** The paragraphs one by one, without any tags. */
export const toParagraphs = (html: string): string[] =>
  html
    .split(betweenParagraphs)
    .map((paragraph) => withoutTags(paragraph).trim())
    .filter(Boolean);

/** A word with its number in the text. Where it differs from the recording, the correction is what is said there. */
export type TextWord = { place: number; text: string; correction?: string };

/** A gap in place of a word. Blanks are counted through the whole text, from 0. */
export type TextBlank = { blank: number };

/** A paragraph of a text in which students fill blanks or choose words. */
export type Paragraph<Part = TextWord | TextBlank> = readonly Part[];

/** A word, or a blank with what belongs in it. */
type Cut = { text: string; bold?: string };

/** What is bold counts as one word, together with the signs that touch it. */
const cutWords = (paragraph: string): Cut[] =>
  [...paragraph.matchAll(/[^ ]*?<strong>(.*?)<\/strong>[^ ]*|[^ ]+/gi)].map(([text, bold]) => ({
    text,
    bold,
  }));

/** The text is the first line that has paragraphs in it, without the words that are never shown. */
function cutText(html: string): Cut[][] {
  const [, line = html] = /<p>(.*)<\/p>/i.exec(html) ?? [];
  return line
    .split(/<\/?p>|\n/i)
    .map((paragraph) => cutWords(paragraph).filter(({ text }) => !text.includes('<ans>')))
    .filter(({ length }) => length > 0);
}

function countParts(text: Cut[][]): Paragraph[] {
  let blank = 0;
  let place = 0;
  return text.map((words) =>
    words.map((word) =>
      word.bold === undefined ? { text: word.text, place: place++ } : { blank: blank++ },
    ),
  );
}

/** A text with drop-downs in it. */
export const readDropDownText = (html: string): Paragraph[] =>
  countParts(
    tagsToLines(html)
      .split('\n')
      .map((line) => line.split(' ').filter(Boolean))
      .filter(({ length }) => length > 0)
      .map((words) =>
        words.map((text) => ({ text, bold: text.includes('[[options]]') ? '' : undefined })),
      ),
  );

/** A text whose bold words are blanks, and these words. */
export function readBlankText(html: string): { paragraphs: Paragraph[]; right: string[] } {
  const text = cutText(html);
  return {
    paragraphs: countParts(text),
    right: text.flat().flatMap(({ bold = [] }) => bold),
  };
}

/** A text with wrong words in it; in the HTML, the correction stands in bold behind its word. */
export function readCorrectedText(html: string): Paragraph<TextWord>[] {
  let place = 0;
  return cutText(html).map((words) =>
    words.flatMap(({ text, bold }, at) =>
      bold === undefined ? { text, place: place++, correction: words[at + 1]?.bold } : [],
    ),
  );
}
