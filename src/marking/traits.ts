import type { SpeechTranscript } from '@/api/records/score';
import type { TaskCode } from '@/common/taskTypes';

import type { Points } from './scoreFraction';

/** What makes a written answer good, under the names that the server gives it. */
export type Trait =
  | 'content'
  | 'form'
  | 'grammer_count'
  | 'spelling_count'
  | 'vocab_range'
  | 'general_range'
  | 'paragraph'
  | 'email_count'
  | 'organization_count';

type MostPoints = readonly (readonly [Trait, number])[];

const summary: MostPoints = [
  ['content', 2],
  ['grammer_count', 2],
  ['form', 1],
  ['vocab_range', 2],
];
const spokenSummary: MostPoints = [
  ['content', 2],
  ['spelling_count', 2],
  ['grammer_count', 2],
  ['form', 2],
  ['vocab_range', 2],
];

const essay: MostPoints = [
  ['content', 3],
  ['grammer_count', 2],
  ['spelling_count', 2],
  ['paragraph', 2],
  ['general_range', 2],
  ['form', 2],
  ['vocab_range', 2],
];
const email: MostPoints = [
  ['content', 3],
  ['grammer_count', 2],
  ['spelling_count', 2],
  ['form', 2],
  ['organization_count', 2],
  ['email_count', 2],
  ['vocab_range', 2],
];
/** Spoken, or marked by the phone. */
const none: MostPoints = [];

const traits: Record<TaskCode, MostPoints> = {
  q_speaking_read_aloud: none,
  q_speaking_repeat_sentence: none,
  q_speaking_describe_image: none,
  q_speaking_retell: none,
  q_speaking_respond_to_situation: none,
  q_speaking_asq: none,
  q_writing_summarize: summary,
  q_writing_essay: essay,
  q_writing_summarize_pte_core: summary,
  q_writing_email: email,
  q_reading_read_write_blank: none,
  q_reading_read_write_blank_pte_core: none,
  q_reading_mcma: none,
  q_reading_reorder: none,
  q_reading_read_fill_blank: none,
  q_reading_mcsa: none,
  q_listening_summarize: spokenSummary,
  q_listening_summarize_pte_core: spokenSummary,
  q_listening_mcma: none,
  q_listening_fill_blank: none,
  q_listening_hc_summary: none,
  q_listening_mcsa: none,
  q_listening_missing_word: none,
  q_listening_highlight_words: none,
  q_listening_write_dictation: none,
};

/** The traits of a written answer, in the order in which they are shown; other answers have none. */
export const readTraits = (
  type: TaskCode,
  transcript: Partial<SpeechTranscript> = {},
): (Points & { trait: Trait })[] =>
  traits[type].map(([trait, total]) => {
    // Some e-mails have their organization under the older name.
    const older = trait === 'organization_count' ? transcript.general_range : undefined;
    return { trait, got: transcript[trait] ?? older ?? 0, total };
  });
