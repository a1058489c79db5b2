import type { ScoreRecord } from '../../src/api/records/score.ts';
import { readTraits } from '../../src/marking/traits.ts';
import type { Question } from '../data/questions.ts';
import { markSpeaking, type SpokenAnswer } from './speaking.ts';
import { compareWords, writtenWordsOf } from './words.ts';
import { markWriting, type WrittenAnswer } from './writing.ts';

/** What the app sends to have an answer marked; it has marked choices, orders and blanks itself. */
export interface Answer extends SpokenAnswer, WrittenAnswer {
  answer: string;
  reading_id: string;
  listening_id: string;
  writing_score: string;
  /** "02:05". */
  time_taken: string;
}

function markDictation({ content }: Question, answer: Answer): Partial<ScoreRecord> {
  const british = answer.language_pref === 0 && content.explain_text_british;
  const sentence = british || content.explain_text;
  const wanted = writtenWordsOf(sentence);
  const compared = compareWords(wanted, writtenWordsOf(answer.user_answer));
  const right = compared.filter(({ found }) => found === 'same').length;
  const tags = { same: 'match', missed: 'correct', extra: 'wrong' };
  return {
    listening_score: `${right}/${wanted.length}`,
    reading_23: `${right}/${wanted.length}`,
    reading_score: `${right}/${wanted.length}`,
    final_transcript: compared
      .map(({ word, found }) => `<${tags[found]}>${word}</${tags[found]}>`)
      .join(' '),
    mobile_original_answer: sentence,
    explain_text_british: content.explain_text_british,
    language_pref: answer.language_pref,
  };
}

const markedByTheApp = (answer: Answer): Partial<ScoreRecord> => ({
  reading_23: answer.reading_id,
  reading_score: answer.reading_id,
  listening_score: answer.listening_id,
  writing_score: answer.writing_score,
  mobile_original_answer: answer.answer,
  mobile_speech_transcript: answer.user_answer,
});

/** The same answer always gets the same score. */
export function markAnswer(question: Question, answer: Answer): Partial<ScoreRecord> {
  const { type } = question;
  const time = answer.time_taken;
  if (type.startsWith('q_speaking')) return markSpeaking(question, answer);
  if (type.startsWith('q_writing'))
    return { ...markWriting(question, answer), answer_compare: time };

  const answer_compare = time.replace(':', '-');
  if (readTraits(type).length) return { ...markWriting(question, answer), answer_compare };
  const marked =
    type === 'q_listening_write_dictation'
      ? markDictation(question, answer)
      : markedByTheApp(answer);
  return { ...marked, answer_compare };
}
