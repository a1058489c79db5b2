/*
 * Builds the list of strategy videos for one category and one language out of fixed titles. The
 * exported function picks a row of titles, and a helper turns each title into a record whose link,
 * poster and priority follow from its place in that row. Nothing is stored between calls, so the
 * same arguments give equal lists.
 */
import type { StrategyLanguage, StrategyVideo } from '../../src/api/records/study.ts';
import { fileAddress } from '../answers.ts';

export const strategyLanguages: StrategyLanguage[] = [
  { id: 1, lang_name: 'english' },
  { id: 2, lang_name: 'hindi' },
  { id: 3, lang_name: 'punjabi' },
];

/** Titles by category and, within it, by language; not every category has a video in each language. */
const titles: Record<string, string[][]> = {
  speaking: [
    [
      'Read Aloud in five steps',
      'Repeat Sentence: hear it, see it, say it',
      'Describe Image without running out of words',
      'Your microphone and you',
      'Answer Short Question',
    ],
    ['Read Aloud पाँच चरणों में', 'Repeat Sentence कैसे याद रखें'],
  ],
  writing: [['An essay plan that always works', 'One sentence, one summary'], ['निबंध की योजना']],
  reading: [['Fill in the blanks: grammar first', 'Re-order paragraphs by their links']],
  listening: [
    ['Write From Dictation: two passes', 'Notes that help you later'],
    ['Dictation के नियम'],
  ],
  other: [['How the Academic exam is scored', 'The day of your exam']],
  'pte-core': [['How the Core exam is scored', 'The day of your exam']],
};

/** The office puts its favourite first, and leaves some videos without a priority or a poster. */
const toVideo = (category: string, title: string, place: number, all: string[]): StrategyVideo => ({
  video_title: title,
  video_main_image: place === 3 ? '' : fileAddress(`pictures/video-${pictures[category]}.png`),
  video_link: `https://youtu.be/harbour-${category.slice(0, 1)}${place}a`,
  ...(place < 4 && { priority: (place + all.length - 1) % all.length }),
  video_main_content: `<p>${title}. <strong>Try it today</strong> with three questions of your own.</p>`,
});
/**
 * Needs a key for each category in the titles, or the poster's address would contain "undefined".
 * Two categories share the exam picture.
 */
const pictures: Record<string, string> = {
  speaking: 'speaking',
  writing: 'writing',
  reading: 'reading',
  listening: 'listening',
  other: 'exam',
  'pte-core': 'exam',
};

export function strategyVideos(category: string, language: number): StrategyVideo[] {
  // Language ids start at 1 and rows at 0, so hindi (2) reads row 1. An unknown category or a
  // missing row, as with punjabi everywhere, gives an empty list.
  const chosen = titles[category]?.[language - 1] ?? [];
  // The whole row goes along because priorities wrap at its length: five titles get 4, 0, 1, 2 and
  // none.
  return chosen.map((title, place) => toVideo(category, title, place, chosen));
}
