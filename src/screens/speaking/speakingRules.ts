import type { TaskCode } from '@/common/taskTypes';
import { useTaskType } from '@/components/taskType';

/** How a speaking task runs; all times in seconds. */
export type SpeakingRules = {
  /** Until the question begins: time to read or look, or a breath before the prompt. */
  countdown: number;
  /** The student hears something first. */
  hasPrompt?: true;
  /** The student describes it. */
  hasPicture?: true;
  /** Between the prompt and the answer; without it the answer begins as the prompt ends. */
  timeToThink?: number;
  /** Tells the student to speak. */
  hasBeep?: true;
  /** The answer is a word or two. */
  isOneWord?: true;
  longest: number;
  /** A shorter answer is not accepted. */
  shortest?: number;
};

const rules: Partial<Record<TaskCode, SpeakingRules>> = {
  q_speaking_read_aloud: { countdown: 35, hasBeep: true, longest: 35 },
  q_speaking_repeat_sentence: { countdown: 2, hasPrompt: true, longest: 15 },
  q_speaking_describe_image: {
    countdown: 25,
    hasPicture: true,
    hasBeep: true,
    longest: 40,
    shortest: 15,
  },
  q_speaking_retell: {
    countdown: 4,
    hasPrompt: true,
    timeToThink: 7,
    hasBeep: true,
    longest: 40,
    shortest: 15,
  },
  q_speaking_asq: { countdown: 2, hasPrompt: true, isOneWord: true, longest: 7 },
  q_speaking_respond_to_situation: {
    countdown: 10,
    hasPrompt: true,
    timeToThink: 20,
    hasBeep: true,
    longest: 40,
    shortest: 15,
  },
};

/** The rules of the task around this component. */
export function useSpeakingRules(): SpeakingRules {
  const { type } = useTaskType();
  const found = rules[type];
  if (!found) throw new Error(`${type} is no speaking task`);
  return found;
}
