import type { ScoreRecord } from '@/api/records';
import type { TaskCode } from '@/common/taskTypes';
import { judgeShortAnswer, toExamPoints } from '@/marking/spokenScore';

/** Speaking, reading, listening, writing, or all of them together. */
export type Skill = 's' | 'r' | 'l' | 'w' | 'sc';
export type ScoreBadge = { skill: Skill; got: string; total: string };
type Rule = (score: ScoreRecord) => ScoreBadge;

/** Nothing, or what is no number, counts 0. */
const toPoints = (value: string | number | undefined = '') => (Number(value) ? `${value}` : '0');

const badge = (skill: Skill, got?: string | number, total?: string | number): ScoreBadge => ({
  skill,
  got: toPoints(got),
  total: toPoints(total),
});

type Points = 'reading_score' | 'listening_score';

const spoken: Rule = ({ speaking_score }) => badge('s', speaking_score, 90);

/** One number out of so many, shown out of 90. */
const scaled =
  (skill: Skill, field: Points, outOf: number): Rule =>
  (score) =>
    badge(skill, toExamPoints(Number(score[field]), outOf), 90);

/** Points as they travel: "3/5". */
const fraction =
  (skill: Skill, field: Points): Rule =>
  (score) =>
    badge(skill, ...(score[field] ?? '').split('/'));

/** The traits of a written answer together. */
const traits =
  (total: string, ...names: Trait[]): Rule =>
  ({ speech_transcript: points = {} }) =>
    badge('sc', names.reduce((sum, name) => sum + (points[name] ?? 0), 0).toFixed(2), total);

type Trait =
  | 'content'
  | 'form'
  | 'grammer_count'
  | 'spelling_count'
  | 'vocab_range'
  | 'general_range'
  | 'paragraph'
  | 'email_count'
  | 'organization_count';

const shortAnswer = ({ speech_content, speech_fluency, speech_pronunciation }: ScoreRecord) =>
  judgeShortAnswer(speech_content, speech_fluency, speech_pronunciation);

const writtenText = [traits('7.00', 'content', 'grammer_count', 'vocab_range', 'form')];
const spokenText = [
  traits('10.0', 'content', 'grammer_count', 'vocab_range', 'spelling_count', 'form'),
];
const essay = ['content', 'grammer_count', 'spelling_count', 'form', 'vocab_range'] as const;
const read = fraction('r', 'reading_score');
const heard = fraction('l', 'listening_score');
/** Listening tasks whose second skill is writing carry it as reading. */
const written = fraction('w', 'reading_score');

const rules: Record<TaskCode, Rule[]> = {
  q_speaking_read_aloud: [spoken, scaled('r', 'reading_score', 23)],
  q_speaking_repeat_sentence: [spoken, scaled('l', 'listening_score', 23)],
  q_speaking_describe_image: [spoken],
  q_speaking_retell: [spoken, scaled('l', 'listening_score', 12)],
  q_speaking_respond_to_situation: [spoken],
  q_speaking_asq: [
    (score) => badge('s', shortAnswer(score).speaking, 1),
    (score) => badge('l', shortAnswer(score).listening, 1),
  ],
  q_writing_summarize: writtenText,
  q_writing_summarize_pte_core: writtenText,
  q_writing_essay: [traits('15.00', ...essay, 'paragraph', 'general_range')],
  q_writing_email: [traits('15.00', ...essay, 'email_count', 'organization_count')],
  q_reading_read_write_blank: [read, written],
  q_reading_read_write_blank_pte_core: [read, written],
  q_reading_mcma: [read],
  q_reading_reorder: [read],
  q_reading_mcsa: [read],
  q_reading_read_fill_blank: [read],
  q_listening_summarize: spokenText,
  q_listening_summarize_pte_core: spokenText,
  q_listening_mcma: [heard],
  q_listening_mcsa: [heard],
  q_listening_missing_word: [heard],
  q_listening_fill_blank: [heard, written],
  q_listening_highlight_words: [heard, read],
  q_listening_hc_summary: [heard, read],
  q_listening_write_dictation: [heard, written],
};

/** The points that a score card shows for an answer of this type. */
export const scoreBadges = (type: TaskCode, score: ScoreRecord): ScoreBadge[] =>
  rules[type].map((rule) => rule(score));
