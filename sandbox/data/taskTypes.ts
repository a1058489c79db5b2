/** Task types with the names under which their answers are sent, in the order of their numbers from 1. */
export const taskTypes = {
  q_speaking_read_aloud: 'read-aloud',
  q_speaking_repeat_sentence: 'repeat-sentence',
  q_speaking_describe_image: 'describe-image',
  q_speaking_retell: 're-tell-lecture',
  q_speaking_asq: 'answer-short-question',
  q_writing_summarize: 'summarize-written-text',
  q_writing_essay: 'write-essay',
  q_reading_mcsa: 'multiple-choice-choose-single-answer',
  q_reading_mcma: 'multiple-choice-choose-multiple-answers',
  q_reading_reorder: 're-order-paragraphs',
  q_reading_read_fill_blank: 'reading-fill-in-the-blanks',
  q_reading_read_write_blank: 'reading-and-writing-fill-in-the-blanks',
  q_listening_summarize: 'summarize-spoken-text',
  q_listening_mcma: 'multiple-choice-multiple-answers',
  q_listening_fill_blank: 'fill-in-the-blanks',
  q_listening_hc_summary: 'highlight-correct-summary',
  q_listening_mcsa: 'multiple-choice-single-answer',
  q_listening_missing_word: 'select-missing-word',
  q_listening_highlight_words: 'highlight-incorrect-words',
  q_listening_write_dictation: 'write-from-dictation',
  q_speaking_respond_to_situation: 'respond-to-situation',
  q_writing_email: 'write-email',
  q_reading_read_write_blank_pte_core: 'reading-and-writing-fill-in-the-blanks-pte-core',
  q_writing_summarize_pte_core: 'summarize-written-text-pte-core',
  q_listening_summarize_pte_core: 'summarize-spoken-text-pte-core',
} as const;
/**
 * Derived from the keys, so a new entry in the table extends the type by itself.
 */
export type TaskType = keyof typeof taskTypes;
/**
 * Object.keys is typed as plain strings, hence the cast. String keys like these keep the order in
 * which they are written, so a type's number is its index here plus one: q_speaking_read_aloud is
 * 1 and q_writing_email is 22. An entry inserted in the middle would shift the numbers after it.
 */
export const taskTypeNames = Object.keys(taskTypes) as TaskType[];

/**
 * Checks own keys only, so "toString" is refused although objects inherit it, and so is an answer
 * name such as "read-aloud", which is a value.
 */
export const isTaskType = (name: string): name is TaskType => Object.hasOwn(taskTypes, name);
