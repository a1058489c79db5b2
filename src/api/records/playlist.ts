import { count, list, number, type Read, record, text, withDefault } from '@/common/read';

import { bookmarkData, speakerAudio } from './question';

/** A question of an audio playlist. */
export const mp3QuestionDetail = record({
  question_id: number,
  hash_id: withDefault(text, ''),
  hash_tags: withDefault(text, ''),
  qaudio: withDefault(text, ''),
  /** The spoken answer of a short question. */
  answer_audio: withDefault(text, ''),
  multipleAudio: withDefault(list(speakerAudio), []),
  /** What is heard, as HTML. */
  script: withDefault(text, ''),
  answer: withDefault(text, ''),
  bookmarkData,
  total: count,
});
export type Mp3QuestionDetail = Read<typeof mp3QuestionDetail>;
