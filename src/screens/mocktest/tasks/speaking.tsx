import { ZoomedPicture } from '@/components/photos/ZoomedPicture';
import { toParagraphs, toPassage, withoutTags } from '@/marking/questionText';

import { PromptText } from './page/PromptText';
import { speakingTask } from './SpeakingTask';

export const ReadAloud = speakingTask({
  type: 'q_speaking_read_aloud',
  instruction: 'VEXA_486',
  steps: ['thinking', 'recording'],
  beep: 'first',
  prompt: ({ qtext }) => <PromptText>{toPassage(qtext)}</PromptText>,
  fields: ({ qtext }) => ({ answer: withoutTags(qtext) }),
});

export const DescribeImage = speakingTask({
  type: 'q_speaking_describe_image',
  instruction: 'VEXA_510',
  steps: ['thinking', 'recording'],
  beep: 'along',
  prompt: ({ qimage }) => <ZoomedPicture url={qimage} />,
  fields: ({ ans_words = '' }) => ({ answer: ans_words }),
});

/** Sent for a sentence whose length is not known. */
const USUAL_LENGTH = 2.866;

export const RepeatSentence = speakingTask({
  type: 'q_speaking_repeat_sentence',
  instruction: 'VEXA_489',
  steps: ['beginning', 'playing', 'recording'],
  beep: 'unheeded',
  fields: ({ answer }, heard = USUAL_LENGTH) => ({ original_audio_duration: heard, answer }),
});

export const AnswerShortQuestion = speakingTask({
  type: 'q_speaking_asq',
  instruction: 'VEXA_488',
  steps: ['beginning', 'playing', 'recording'],
  isOneWord: true,
  fields: ({ answer }) => ({ answer }),
});

export const ReTellLecture = speakingTask({
  type: 'q_speaking_retell',
  instruction: 'VEXA_487',
  steps: ['beginning', 'playing', 'thinking', 'recording'],
  beep: 'along',
  fields: ({ answer }) => ({ answer }),
});

export const RespondToSituation = speakingTask({
  type: 'q_speaking_respond_to_situation',
  instruction: 'VEXA_630',
  steps: ['beginning', 'playing', 'thinking', 'recording'],
  beep: 'along',
  prompt: ({ qtext }) => <PromptText>{toParagraphs(qtext).join('\n\n')}</PromptText>,
  fields: ({ qtext }) => ({ answer: withoutTags(qtext) }),
});
