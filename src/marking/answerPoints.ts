import type { SectionName } from '@/api/records/mocktest';
import type { ScoreRecord } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';

import { type Points, readScoreFraction } from './scoreFraction';
import { judgeShortAnswer, toExamPoints } from './spokenScore';
import { readTraits } from './traits';

/** What an answer earns for one skill, or as a whole. */
export type SkillPoints = Points & { skill: SectionName | 'overall' };
type Rule = (score: ScoreRecord, type: TaskCode) => SkillPoints;

type Field =
  | 'reading_23'
  | 'reading_score'
  | 'listening_score'
  | 'writing_score'
  | 'content'
  | 'speech_content'
  | 'speech_fluency'
  | 'pronunciation'
  | 'speech_pronunciation';

/** Some values stand in a newer field or in an older one; 0 says nothing. */
const firstOf = (score: ScoreRecord, ...fields: Field[]): string =>
  fields.map((field) => score[field] ?? '').find((value) => Number(value) !== 0) ?? '';

const spoken: Rule = ({ speaking_90, speaking_score }) => ({
  skill: 'speaking',
  got: speaking_90 || speaking_score || 0,
  total: 90,
});

/** One number out of so many, on the scale of the exam. */
const scaled =
  (skill: SectionName, outOf: number, ...fields: Field[]): Rule =>
  (score) => ({ skill, got: toExamPoints(Number(firstOf(score, ...fields)), outOf), total: 90 });

const shortAnswer =
  (skill: 'speaking' | 'listening'): Rule =>
  (score) => {
    const points = judgeShortAnswer(
      firstOf(score, 'content', 'speech_content'),
      firstOf(score, 'speech_fluency'),
      firstOf(score, 'pronunciation', 'speech_pronunciation'),
    );
    return { skill, got: points[skill], total: 1 };
  };

/** "3/5". A number alone is out of nothing. */
const fraction =
  (skill: SectionName, ...fields: Field[]): Rule =>
  (score) => {
    const value = firstOf(score, ...fields);
    const { got, total } = readScoreFraction(value) ?? { got: Number(value) || 0, total: 0 };
    return { skill, got, total };
  };

/** All traits of a written answer together. */
const overall: Rule = ({ speech_transcript }, type) => {
  const traits = readTraits(type, speech_transcript);
  const sum = (of: 'got' | 'total') => traits.reduce((points, trait) => points + trait[of], 0);
  // 1.1 and 2.2 are a little more than 3.3 for a computer.
  return { skill: 'overall', got: Math.round(sum('got') * 100) / 100, total: sum('total') };
};

const read = fraction('reading', 'reading_score');
const heard = fraction('listening', 'listening_score');
/** What listening tasks say about a second skill stands in the fields of reading, writing included. */
const alsoRead = fraction('reading', 'reading_23', 'reading_score');
const alsoWritten = fraction('writing', 'reading_23', 'reading_score');
const chosenWords = [read, fraction('writing', 'writing_score', 'reading_score')];

const rules: Record<TaskCode, Rule[]> = {
  q_speaking_read_aloud: [spoken, scaled('reading', 23, 'reading_23', 'reading_score')],
  q_speaking_repeat_sentence: [spoken, scaled('listening', 23, 'listening_score')],
  q_speaking_describe_image: [spoken],
  q_speaking_retell: [spoken, scaled('listening', 12, 'listening_score')],
  q_speaking_respond_to_situation: [spoken],
  q_speaking_asq: [shortAnswer('speaking'), shortAnswer('listening')],
  q_writing_summarize: [overall],
  q_writing_summarize_pte_core: [overall],
  q_writing_essay: [overall],
  q_writing_email: [overall],
  q_reading_read_write_blank: chosenWords,
  q_reading_read_write_blank_pte_core: chosenWords,
  q_reading_mcma: [read],
  q_reading_reorder: [read],
  q_reading_mcsa: [read],
  q_reading_read_fill_blank: [read],
  q_listening_summarize: [overall],
  q_listening_summarize_pte_core: [overall],
  q_listening_mcma: [heard],
  q_listening_mcsa: [heard],
  q_listening_missing_word: [heard],
  q_listening_fill_blank: [heard, alsoWritten],
  q_listening_highlight_words: [heard, alsoRead],
  q_listening_hc_summary: [heard, alsoRead],
  q_listening_write_dictation: [heard, alsoWritten],
};

/** The points of an answer, skill by skill: the same on score cards, on dials and in reports. */
export const readPoints = (type: TaskCode, score: ScoreRecord): SkillPoints[] =>
  rules[type].map((rule) => rule(score, type));
