import { type ScoreRecord, wordCounts } from '@/api/records/score';
import { optional } from '@/common/read';
import type { TaskCode } from '@/common/taskTypes';

/** Of each pair of fields the newer one counts, unless it is empty or 0. */
const either = (newer?: string, older?: string): string | undefined =>
  newer && Number(newer) !== 0 ? newer : older;

/** What the examiner heard in an answer. */
export const readSpokenAnswer = (score: ScoreRecord) => ({
  content: either(score.content, score.speech_content),
  fluency: either(score.speech_fluency),
  pronoun: either(score.pronunciation, score.speech_pronunciation),
  finalTranscript: score.final_transcript_mobile || score.mobile_speech_transcript || '',
});

/** Only of answers that were to be said word for word. */
export const readWordCounts = ({ answer_compare }: ScoreRecord) =>
  optional(wordCounts)(answer_compare);

const SHORTEST_FREE_ANSWER = 15;

/** Answers in the student's own words can miss the point, or be too short to tell. */
export function isIrrelevant(type: TaskCode, score: ScoreRecord, isFromScoreReport = false) {
  const { speaking_score, listening_score, result = '' } = score;
  const isDescription = type === 'q_speaking_describe_image';
  const isRetold = type === 'q_speaking_retell' || type === 'q_speaking_respond_to_situation';
  if (!isDescription && !isRetold) return false;
  if (speaking_score === 0 && (isDescription || Number(listening_score) === 0)) return true;
  const [first, second] = result.split('-');
  return isFromScoreReport && Number(second || first) < SHORTEST_FREE_ANSWER;
}
