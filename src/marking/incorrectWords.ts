import { countLessMistakes, type Marked, toMarked } from './marked';
import type { Paragraph, TextWord } from './questionText';

/** Marked words go without commas, apostrophes and accents. */
const bare = ({ text }: TextWord) => text.replace(/[^a-z0-9]/gi, '');

/** Words that differ from the recording: a point for each one found, one off for any other word. */
export function markIncorrectWords(
  paragraphs: readonly Paragraph<TextWord>[],
  chosen: readonly number[],
): Marked {
  const words = paragraphs.flat();
  const right = words.filter(({ correction }) => correction !== undefined).map(bare);
  const given = words
    .filter(({ place }) => chosen.includes(place))
    .map((word) => ({ text: bare(word), isRight: word.correction !== undefined }));
  return toMarked(right, given, { got: countLessMistakes(given), total: right.length });
}
