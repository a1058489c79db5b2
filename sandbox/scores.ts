import type { ScoreComment, ScoreRecord } from '../src/api/records/score.ts';
import { type Author, classmates, remarks } from './data/classmates.ts';
import type { Question } from './data/questions.ts';
import { type Answer, markAnswer } from './marking/index.ts';
import { sampleAnswer } from './marking/sampleAnswer.ts';
import { newId, type State, type Student, serverTime } from './state.ts';

interface StoredComment {
  id: number;
  author: Author;
  text: string;
  /** Who likes it. */
  likes: Set<number>;
}
export interface StoredScore {
  question: number;
  record: Omit<ScoreRecord, 'hasLike' | 'likeCnt' | 'hasComment' | 'commentList'>;
  likes: Set<number>;
  comments: StoredComment[];
}

/** When and with what an answer was given. */
interface Circumstances {
  id: number;
  user_time: string;
  created_at: string;
  audio_mp3: string;
  practice_from: number;
}

function newScore(
  question: Question,
  answer: Answer,
  { student_id, student_name, student_image }: Author,
  circumstances: Circumstances,
): StoredScore {
  const { id, number, sub_category, content } = question;
  const { explain_text_british } = content;
  return {
    question: id,
    record: {
      ...circumstances,
      student_id,
      student_name,
      student_image,
      sub_category,
      questionInfo: { question_id: id, hash_id: number, explain_text_british },
      answer_compare: '',
      ...markAnswer(question, answer),
    },
    likes: new Set(),
    comments: [],
  };
}

/**
 * The newest question of each type has five answers of the students who have begun, the next one four, the
 * third none; classmates have answered most.
 */
function earlierScores(question: Question, { students }: State): StoredScore[] {
  const { id, age, content } = question;
  const own = [5, 4][age] ?? 0;
  const others = [8, 3, 0][age] ?? (age * 4) % 10;
  const rounds = Array.from({ length: Math.max(own, others) }, (_, round) => [
    ...(round < own ? [students.amy.record, students.ben.record] : []),
    ...(round < others ? [classmates[round % classmates.length]!] : []),
  ]);
  return rounds.flat().map((author, i) => {
    const time = serverTime(-(i + 1) * 7.3);
    const score = newScore(question, sampleAnswer(question, 1 + ((i * 5 + age) % 9)), author, {
      id: id * 100 + i,
      user_time: time,
      created_at: time,
      audio_mp3: i < 2 ? content.qaudio : '',
      practice_from: i % 3 ? 2 : 1,
    });
    const texts = remarks.slice(0, [7, 3, 0, 1][i] ?? 0);
    score.comments = texts.map((text, c) => ({
      id: (id * 100 + i) * 10 + c,
      author: c === 1 ? author : classmates[c % classmates.length]!,
      text,
      likes: new Set(classmates.slice(0, c % 3).map(({ student_id }) => student_id)),
    }));
    score.likes = new Set(classmates.slice(0, i % 4).map(({ student_id }) => student_id));
    return score;
  });
}

/** The scores of a question, newest first. */
export function scoresOf(question: Question, state: State): StoredScore[] {
  const known = state.scores.get(question.id);
  if (known) return known;
  const earlier = earlierScores(question, state);
  state.scores.set(question.id, earlier);
  return earlier;
}

export const findScore = ({ scores }: State, id: number) =>
  [...scores.values()].flat().find(({ record }) => record.id === id);

export function addScore(
  question: Question,
  answer: Answer,
  { record }: Student,
  state: State,
  given: Pick<Circumstances, 'user_time' | 'audio_mp3'>,
): StoredScore {
  const score = newScore(question, answer, record, {
    ...given,
    id: newId(state),
    created_at: serverTime(),
    practice_from: 2,
  });
  scoresOf(question, state).unshift(score);
  return score;
}

export const scoreFor = (
  { record, likes, comments }: StoredScore,
  student: Student,
): ScoreRecord => ({
  ...record,
  hasLike: likes.has(student.record.student_id) ? 1 : 0,
  likeCnt: likes.size,
  hasComment: comments.length ? 1 : 0,
  commentList: comments.map(({ id }) => ({ id })),
});

export const commentFor = (
  { id, author, text, likes }: StoredComment,
  score: StoredScore,
  student: Student,
): ScoreComment => ({
  id,
  student_records_id: score.record.id,
  student_id: author.student_id,
  student_name: author.student_name,
  student_image: author.student_image,
  comment_name: text,
  hasLike: likes.has(student.record.student_id) ? 1 : 0,
  likeCnt: likes.size,
});
