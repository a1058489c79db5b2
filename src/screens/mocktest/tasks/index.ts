import type { TaskCode } from '@/common/taskTypes';

import type { MockTaskComponent } from '../mockTask';
import * as listening from './listening';
import * as reading from './reading';
import * as speaking from './speaking';
import * as writing from './writing';

/** What shows a question of a test, by its type. */
export const mockTaskComponents: Record<TaskCode, MockTaskComponent> = {
  q_speaking_read_aloud: speaking.ReadAloud,
  q_speaking_repeat_sentence: speaking.RepeatSentence,
  q_speaking_describe_image: speaking.DescribeImage,
  q_speaking_retell: speaking.ReTellLecture,
  q_speaking_respond_to_situation: speaking.RespondToSituation,
  q_speaking_asq: speaking.AnswerShortQuestion,
  q_writing_summarize: writing.SummarizeWrittenText,
  q_writing_summarize_pte_core: writing.SummarizeWrittenText,
  q_writing_essay: writing.WriteEssay,
  q_writing_email: writing.WriteEmail,
  q_reading_read_write_blank: reading.ReadingWritingFillInTheBlanks,
  q_reading_read_write_blank_pte_core: reading.ReadingWritingFillInTheBlanks,
  q_reading_mcma: reading.MultipleChoiceMultipleAnswers,
  q_reading_reorder: reading.ReOrderParagraph,
  q_reading_read_fill_blank: reading.ReadingFillInTheBlanks,
  q_reading_mcsa: reading.MultipleChoiceSingleAnswer,
  q_listening_summarize: listening.SummarizeSpokenText,
  q_listening_summarize_pte_core: listening.SummarizeSpokenText,
  q_listening_mcma: listening.ListeningMultipleChoiceMultipleAnswer,
  q_listening_fill_blank: listening.ListeningFillInTheBlanks,
  q_listening_hc_summary: listening.HighlightCorrectSummary,
  q_listening_mcsa: listening.ListeningMultipleChoiceSingleAnswer,
  q_listening_missing_word: listening.SelectMissingWord,
  q_listening_highlight_words: listening.HighlightIncorrectWords,
  q_listening_write_dictation: listening.WriteFromDictation,
};
