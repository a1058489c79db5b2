import { list, number, optional, type Read, type Reader, record, text, withDefault } from '../read';

/** An empty list may be missing from the answer; anything else in its place is a failure. */
const listIfAny =
  <T>(read: Reader<T>): Reader<T[]> =>
  (value) =>
    value === undefined || value === null ? [] : list(read)(value);

export const strategyLanguages = list(record({ id: number, lang_name: withDefault(text, '') }));
export type StrategyLanguage = Read<typeof strategyLanguages>[number];

const strategyVideo = record({
  video_title: withDefault(text, ''),
  /** The poster. */
  video_main_image: withDefault(text, ''),
  video_link: withDefault(text, ''),
  /** The smallest comes first, videos without one at the end. */
  priority: optional(number),
  /** HTML. */
  video_main_content: withDefault(text, ''),
});
export type StrategyVideo = Read<typeof strategyVideo>;
export const strategyVideos = listIfAny(strategyVideo);
