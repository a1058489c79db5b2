import { type ReactNode, useRef } from 'react';

import type { Fields } from '@/api/fields';
import type { TaskCode } from '@/common/taskTypes';
import { type TextKey, useText } from '@/localisation';

import type { MockQuestionData, MockTaskProps } from '../mockTask';
import { AudioPromptBar } from './page/AudioPromptBar';
import type { Plan } from './Course';
import { MockTaskPage } from './page/MockTaskPage';
import { spokenFields } from './spokenFields';
import { useMockTask } from './useMockTask';

type Rules = Pick<Plan, 'steps' | 'beep' | 'isOneWord'> & {
  type: TaskCode;
  instruction: TextKey;
  /** What the student reads or looks at. */
  prompt?(question: MockQuestionData): ReactNode;
  /** What is sent beside what was said; `heard` is the length of the sound in seconds. */
  fields(question: MockQuestionData, heard?: number): Fields;
};

/** A task that is answered by speaking, when the phone says so. The server judges what it has understood. */
export const speakingTask = (rules: Rules) => (host: MockTaskProps) => (
  <SpeakingTask rules={rules} host={host} />
);

function SpeakingTask({ rules, host }: { rules: Rules; host: MockTaskProps }) {
  const { type, instruction, prompt, fields, ...plan } = rules;
  const { questionData } = host;
  const { countDown, recordCountDown, recordLimit } = questionData;
  const t = useText();
  const heard = useRef<number>(undefined);
  const task = useMockTask(host, {
    type,
    plan: {
      ...plan,
      lengths: { beginning: countDown, thinking: recordCountDown, recording: recordLimit },
      afterSound: 300,
    },
    fields: async (course) => ({
      ...fields(questionData, heard.current),
      ...(await spokenFields(course)),
    }),
  });
  return (
    <MockTaskPage host={host} task={task} instruction={t(instruction)}>
      {prompt?.(questionData)}
      {plan.steps.includes('playing') && (
        <AudioPromptBar
          address={questionData.qaudio}
          task={task}
          onLength={(seconds) => {
            heard.current = seconds;
          }}
        />
      )}
    </MockTaskPage>
  );
}
