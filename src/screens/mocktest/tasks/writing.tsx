import { BoxedPrompt } from '@/components/BoxedPrompt';
import { toPassage } from '@/marking/questionText';

import type { MockQuestionData } from '../mockTask';
import { PromptText } from './page/PromptText';
import { typedTask } from './TypedTask';

const onPage = ({ qtext }: MockQuestionData) => <PromptText>{toPassage(qtext)}</PromptText>;
const fields = ({ qtext }: MockQuestionData) => ({
  answer: toPassage(qtext),
  audio_document: '',
  audio_name: '',
  audio_duration: 0,
});

export const SummarizeWrittenText = typedTask({
  type: 'q_writing_summarize',
  instruction: 'VEXA_490',
  coreInstruction: 'VEXA_705',
  prompt: ({ qtext }) => <BoxedPrompt html={qtext} />,
  fields,
});

export const WriteEssay = typedTask({
  type: 'q_writing_essay',
  instruction: 'VEXA_491',
  prompt: onPage,
  fields,
});

export const WriteEmail = typedTask({
  type: 'q_writing_email',
  instruction: 'VEXA_631',
  prompt: onPage,
  fields,
});
