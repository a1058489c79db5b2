import type { DiscussionComment, DiscussionReply } from '../src/api/records/forum.ts';
import { type Author, classmates, forumTexts, remarks } from './data/classmates.ts';
import { findQuestion } from './data/questions.ts';
import { serverTime, type State, type Student } from './state.ts';

interface Entry {
  id: number;
  question: number;
  author: Author;
  text: string;
  time: string;
  photos: string[];
  likes: Set<number>;
}
export interface Post extends Entry {
  /** 0 appeared in the exam, 1 new question, 2 error, 3 forum. */
  category: number;
  /** The report of category 0. */
  report?: { id: number; date: string; venue: string };
  /** Oldest first. */
  replies: Entry[];
}

export const newEntry = (
  id: number,
  question: number,
  { student_id, student_name, student_image }: Author,
  text: string,
): Entry => ({
  id,
  question,
  author: { student_id, student_name, student_image },
  text,
  time: serverTime(),
  photos: [],
  likes: new Set(),
});

/** Twelve posts under the newest question of each type, none under the third, one or two elsewhere. */
function earlierPosts(question: number, { students }: State): Post[] {
  const age = findQuestion(question)?.age ?? 2;
  const texts =
    age === 0 ? forumTexts : forumTexts.slice(age % 9, (age % 9) + [0, 2, 0, 1][age % 4]!);
  const authors = [classmates[0], students.amy.record, ...classmates.slice(1)] as Author[];
  return texts.map((text, i) => {
    const entry = (id: number, author: number, said: string, hours: number): Entry => ({
      ...newEntry(question * 100 + id, question, authors[author % authors.length]!, said),
      time: serverTime(-hours),
      likes: new Set(classmates.slice(0, id % 4).map(({ student_id }) => student_id)),
    });
    const replies = remarks
      .slice(0, age === 0 ? ([4, 3, 1][i] ?? 0) : 0)
      .map((said, r) => entry(50 + i * 5 + r, i + r + 1, said, 30 * (i + 1) - r - 1));
    return { ...entry(i, i, text, 30 * (i + 1)), category: i % 5 === 4 ? 2 : 3, replies };
  });
}

/** The posts under a question, newest first. */
export function postsOf(question: number, state: State): Post[] {
  const known = state.posts.get(question);
  if (known) return known;
  const earlier = earlierPosts(question, state);
  state.posts.set(question, earlier);
  return earlier;
}

export const findPost = ({ posts }: State, id: number) =>
  [...posts.values()].flat().find((post) => post.id === id);

export const findReply = ({ posts }: State, id: number) =>
  [...posts.values()]
    .flat()
    .flatMap((post) => post.replies.map((reply) => ({ post, reply })))
    .find(({ reply }) => reply.id === id);

export function removePost({ posts }: State, post: Post) {
  posts.set(
    post.question,
    (posts.get(post.question) ?? []).filter((each) => each !== post),
  );
}

const entryFor = (entry: Entry, { record }: Student) => ({
  id: entry.id,
  question_id: entry.question,
  ...entry.author,
  comment_content: entry.text,
  date_created: entry.time,
  comment_image_arr: entry.photos,
  hasLike: entry.likes.has(record.student_id) ? 1 : 0,
  likeCnt: entry.likes.size,
});

export const postFor = (post: Post, student: Student): DiscussionComment => ({
  ...entryFor(post, student),
  comment_type: post.category,
  hasComment: post.replies.length ? 1 : 0,
  exam_date: post.report?.date ?? '',
  exam_venue_name: post.report?.venue ?? '',
  reference_id: post.report?.id ?? 0,
});

export const replyFor = (reply: Entry, post: Post, student: Student): DiscussionReply => ({
  ...entryFor(reply, student),
  sub_comment_id: post.id,
});
