import type { Fields } from '@/api/fields';
import type { QuestionDetail } from '@/api/records';
import type { TaskCode } from '@/common/taskTypes';
import { American, British, type Language, useTaskType } from '@/components/practice';
import { type Points, writeHalfScoreFraction, writeScoreFraction } from '@/marking/scoreFraction';

/** What sets a listening task apart from the others. */
export type ListeningRules = {
  /** The seconds that the answer may take; without a limit its time counts up. */
  limit?: number;
  /** Another app does not end the answer: the clock goes on. */
  goesOnWhileAway?: true;
  /** Even an untouched answer is one. */
  acceptsEmpty?: true;
  /** The student chooses in which English the answer is judged. */
  asksLanguage?(question: QuestionDetail): boolean;
  /** What is sent beside the marked answer. */
  fields(points: Points, question: QuestionDetail, language?: Language): Fields;
};

const choice: ListeningRules = {
  fields(points) {
    const fraction = writeScoreFraction(points);
    return { listening_id: fraction, reading_id: fraction };
  },
};

/** What is read on the way counts half. */
const words: ListeningRules = {
  fields: (points) => ({
    listening_id: writeScoreFraction(points),
    reading_id: writeHalfScoreFraction(points),
    language_pref: '',
  }),
};

const summary: ListeningRules = {
  goesOnWhileAway: true,
  asksLanguage: () => true,
  fields: (_points, _question, language) => ({ language_pref: language }),
};

const dictation: ListeningRules = {
  asksLanguage: ({ explain_text_british }) => explain_text_british !== '',
  fields: (_points, question, language = American) => ({
    answer: language === British ? question.explain_text_british : question.explain_text,
    language_pref: language,
  }),
};

const rules: Partial<Record<TaskCode, ListeningRules>> = {
  q_listening_summarize: { ...summary, limit: 600 },
  q_listening_summarize_pte_core: { ...summary, limit: 480 },
  q_listening_mcma: choice,
  q_listening_fill_blank: { ...words, acceptsEmpty: true },
  q_listening_hc_summary: choice,
  q_listening_mcsa: choice,
  q_listening_missing_word: choice,
  q_listening_highlight_words: words,
  q_listening_write_dictation: dictation,
};

/** The rules of the task around this component. */
export function useListeningRules(): ListeningRules {
  const { type } = useTaskType();
  const found = rules[type];
  if (!found) throw new Error(`${type} is no listening task`);
  return found;
}
