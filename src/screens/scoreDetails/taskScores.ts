import type { ComponentType } from 'react';

import type { TaskCode } from '@/common/taskTypes';

import {
  FillInTheBlankUserResponse,
  MultipleChoiceUserResponse,
  ReOrderParagraphUserResponse,
  WFDUserResponse,
} from './MarkedAnswers';
import { DialedScore, MarkedScore } from './MarkedScore';
import type { AnswerProps, ScoreProps } from './scoreProps';
import { ReadAloudUserResponse, ReTellLectureUserResponse } from './SpokenAnswers';
import { CountedScore, SpokenScore } from './SpokenScore';
import { WritingUserResponse, WrittenScore } from './WrittenScore';

type TaskScore = {
  /** What the answer was worth, and why. */
  Score: ComponentType<ScoreProps>;
  Answer: ComponentType<AnswerProps>;
};

const heard: TaskScore = { Score: SpokenScore, Answer: ReadAloudUserResponse };
const repeated: TaskScore = { Score: CountedScore, Answer: ReadAloudUserResponse };
const retold: TaskScore = { Score: SpokenScore, Answer: ReTellLectureUserResponse };
const written: TaskScore = { Score: WrittenScore, Answer: WritingUserResponse };
const chosen: TaskScore = { Score: MarkedScore, Answer: MultipleChoiceUserResponse };
const filled: TaskScore = { Score: MarkedScore, Answer: FillInTheBlankUserResponse };

/** How the score of each task is shown. */
export const taskScores: Record<TaskCode, TaskScore> = {
  q_speaking_read_aloud: repeated,
  q_speaking_repeat_sentence: repeated,
  q_speaking_describe_image: retold,
  q_speaking_retell: retold,
  q_speaking_respond_to_situation: retold,
  q_speaking_asq: heard,
  q_writing_summarize: written,
  q_writing_summarize_pte_core: written,
  q_writing_essay: written,
  q_writing_email: written,
  q_reading_read_write_blank: filled,
  q_reading_read_write_blank_pte_core: filled,
  q_reading_mcma: chosen,
  q_reading_reorder: { Score: MarkedScore, Answer: ReOrderParagraphUserResponse },
  q_reading_read_fill_blank: filled,
  q_reading_mcsa: chosen,
  q_listening_summarize: written,
  q_listening_summarize_pte_core: written,
  q_listening_mcma: { ...chosen, Score: DialedScore },
  q_listening_fill_blank: { ...filled, Score: DialedScore },
  q_listening_hc_summary: chosen,
  q_listening_mcsa: chosen,
  q_listening_missing_word: chosen,
  q_listening_highlight_words: { ...filled, Score: DialedScore },
  q_listening_write_dictation: { Score: MarkedScore, Answer: WFDUserResponse },
};
