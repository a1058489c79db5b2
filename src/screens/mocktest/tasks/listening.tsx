import { severalChoices, singleChoice } from '@/components/answers/choices';
import { incorrectWords } from '@/components/answers/incorrectWords';
import { typedBlanks } from '@/components/answers/typedBlanks';
import { sentPoints } from '@/marking/sentPoints';

import type { MockQuestionData } from '../mockTask';
import { markedTask } from './MarkedTask';
import { typedTask } from './TypedTask';

export const ListeningMultipleChoiceSingleAnswer = markedTask({
  type: 'q_listening_mcsa',
  instruction: 'VEXA_498',
  kind: singleChoice,
  hasQuestion: true,
  pointFields: sentPoints.heard,
});

export const ListeningMultipleChoiceMultipleAnswer = markedTask({
  type: 'q_listening_mcma',
  instruction: 'VEXA_499',
  kind: severalChoices,
  hasQuestion: true,
  pointFields: sentPoints.heard,
});

export const SelectMissingWord = markedTask({
  type: 'q_listening_missing_word',
  instruction: 'VEXA_500',
  kind: singleChoice,
  hasQuestion: true,
  pointFields: sentPoints.heard,
});

export const HighlightCorrectSummary = markedTask({
  type: 'q_listening_hc_summary',
  instruction: 'VEXA_501',
  kind: singleChoice,
  hasQuestion: true,
  pointFields: sentPoints.heard,
});

export const HighlightIncorrectWords = markedTask({
  type: 'q_listening_highlight_words',
  instruction: 'VEXA_502',
  kind: incorrectWords,
  pointFields: sentPoints.heardAndRead,
});

export const ListeningFillInTheBlanks = markedTask({
  type: 'q_listening_fill_blank',
  instruction: 'VEXA_503',
  kind: typedBlanks({ isCaseKept: true }),
  pointFields: sentPoints.heardAndRead,
});

/** The model goes back as it came, without its paragraphs; the server gives the points. */
const unmarked = ({ explain_text }: MockQuestionData) => ({
  answer: explain_text.replace(/<\/?p\b[^>]*>/gi, ''),
  reading_id: '0/0',
  listening_id: '0/0',
});

export const SummarizeSpokenText = typedTask({
  type: 'q_listening_summarize',
  instruction: 'VEXA_497',
  coreInstruction: 'VEXA_632',
  fields: unmarked,
});

export const WriteFromDictation = typedTask({
  type: 'q_listening_write_dictation',
  instruction: ['VEXA_504', 'VEXA_505'],
  isSentence: true,
  fields: unmarked,
});
