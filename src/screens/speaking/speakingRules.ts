import type { CodeOf } from '@/common/taskTable';
import { rowOf, type TaskCode } from '@/common/taskTypes';
import { useTaskType } from '@/components/taskType';

/** How a speaking task runs. */
type SpeakingRules = {
  /** The student hears something first. */
  hasPrompt?: true;
  /** The student describes it. */
  hasPicture?: true;
  /** Tells the student to speak. */
  hasBeep?: true;
  /** The answer is a word or two. */
  isOneWord?: true;
  /** An answer of fewer seconds is not accepted. */
  shortest?: number;
};

const retold: SpeakingRules = { hasPrompt: true, hasBeep: true, shortest: 15 };
const rules: Record<CodeOf<'speaking'>, SpeakingRules> = {
  q_speaking_read_aloud: { hasBeep: true },
  q_speaking_repeat_sentence: { hasPrompt: true },
  q_speaking_describe_image: { hasPicture: true, hasBeep: true, shortest: 15 },
  q_speaking_retell: retold,
  q_speaking_respond_to_situation: retold,
  q_speaking_asq: { hasPrompt: true, isOneWord: true },
};
const isSpeaking = (type: TaskCode): type is CodeOf<'speaking'> => type in rules;

/** The rules of the task around this component. Without time to think, the answer begins as the prompt ends. */
export function useSpeakingRules() {
  const { type } = useTaskType();
  if (!isSpeaking(type)) throw new Error(`${type} is no speaking task`);
  return { ...rules[type], seconds: { begin: 0, think: 0, answer: 0, ...rowOf(type).seconds } };
}
