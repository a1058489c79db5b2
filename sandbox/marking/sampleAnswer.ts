import type { Question } from '../data/questions.ts';
import type { Answer } from './index.ts';
import { toldBy } from './speaking.ts';
import { wordsOf } from './words.ts';

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** Right words, or the letters of right choices, as the app would have found them. */
function rightParts({ type, content }: Question): string[] {
  const { answers, qtext } = content;
  const inText = [...qtext.matchAll(/<strong>(.*?)<\/strong>/g)].map(([, word = '']) => word);
  if (inText.length) return inText;
  if (answers.some(({ order }) => order)) return answers.map(({ anstext }) => anstext);
  const lettered = answers.map(({ anscheck }, i) => ({ anscheck, letter: letters.charAt(i) }));
  return type === 'q_reading_reorder'
    ? lettered.toSorted((a, b) => a.anscheck - b.anscheck).map(({ letter }) => letter)
    : lettered.filter(({ anscheck }) => anscheck === 1).map(({ letter }) => letter);
}

const essay = (title: string) =>
  `There are many opinions about this subject. In my view, ${title.toLowerCase()} matters to all of us, and the advantages are greater than the disadvantages.

First, it saves time and money. My own town has made good experiences with it. Second, it brings people together.

On the other hand, there are some risks, and they should be discussed openly.

In conclusion, I beleive that a good plan can solve most of these problems.`;

const email = (title: string) =>
  `Dear Sir or Madam,

I am writing to you about the following subject: ${title.toLowerCase()}. It has become a problem for me and for  my family.

I would be grateful if you could suggest a solution before the end of this week.

Kind regards`;

/** What a student of some ability might answer: the higher the number, the fewer faults. */
export function sampleAnswer(question: Question, ability: number): Answer {
  const { type, title, content } = question;
  const most = (text: string) =>
    wordsOf(text)
      .filter((_, i) => (i + 1) % (ability + 2) !== 0)
      .join(' ');
  const answer = {
    user_answer: '',
    audio_duration: 0,
    language_pref: 0,
    answer: '',
    reading_id: '',
    listening_id: '',
    writing_score: '',
    time_taken: `01:${10 + ability * 7}`,
  };

  if (type === 'q_speaking_asq')
    return { ...answer, user_answer: ability > 2 ? content.answer : 'I am not sure' };
  if (type === 'q_speaking_read_aloud') return { ...answer, user_answer: most(content.qtext) };
  if (type.startsWith('q_speaking')) return { ...answer, user_answer: most(toldBy(question)) };
  if (type === 'q_writing_essay') return { ...answer, user_answer: essay(title) };
  if (type === 'q_writing_email') return { ...answer, user_answer: email(title) };
  if (type === 'q_listening_write_dictation')
    return { ...answer, user_answer: most(content.explain_text) };
  if (type.includes('summarize')) {
    const [first = ''] = (content.qtext || content.explain_text).replace(/<p>/, '').split('</p>');
    return { ...answer, user_answer: first };
  }

  const right = rightParts(question);
  const given = right.map((part, i) =>
    (i + 1) % (ability + 1) === 0 ? '[[WRONG]]-[[/WRONG]]' : `[[CORRECT]]${part}[[/CORRECT]]`,
  );
  const points = given.filter((part) => part.startsWith('[[CORRECT')).length;
  const fraction = `${points}/${right.length}`;
  return {
    ...answer,
    answer: right.map((part) => `[[CORRECT]]${part}[[/CORRECT]]`).join(''),
    user_answer: given.join(''),
    reading_id: fraction,
    listening_id: fraction,
    writing_score: fraction,
  };
}
