import { useState } from 'react';

import type { Fields } from '@/api/fields';
import type { TaskCode } from '@/common/taskTypes';
import { useTheme } from '@/common/theme';
import { type AnswerKind, markedFields } from '@/components/answers/answerKind';
import { type TextKey, useText } from '@/localisation';
import { tagsToLines } from '@/marking/questionText';
import type { Points } from '@/marking/scoreFraction';

import type { MockTaskProps } from '../mockTask';
import type { Plan } from './Course';
import { AudioPromptBar } from './page/AudioPromptBar';
import { MockTaskPage } from './page/MockTaskPage';
import { PromptText } from './page/PromptText';
import { useMockTask } from './useMockTask';

type Rules<Answer> = {
  type: TaskCode;
  instruction: TextKey;
  kind: AnswerKind<Answer>;
  /** The question stands above the answer, not in it. */
  hasQuestion?: boolean;
  /** The points under the names by which this task sends them. */
  pointFields(points: Points): Fields;
};

/** Reading takes the time that it needs. */
const reading: Plan = { steps: [] };
/** The sound comes once; the answer can begin before. */
const listening: Plan = {
  steps: ['beginning', 'playing'],
  lengths: { beginning: 4 },
  afterSound: 200,
};

/** A task whose answer the phone marks. */
export const markedTask =
  <Answer,>(rules: Rules<Answer>) =>
  (host: MockTaskProps) => <MarkedTask rules={rules} host={host} />;

function MarkedTask<Answer>({ rules, host }: { rules: Rules<Answer>; host: MockTaskProps }) {
  const { type, instruction, kind, hasQuestion, pointFields } = rules;
  const { questionData } = host;
  const t = useText();
  const { colors } = useTheme();
  const [answer, change] = useState(() => kind.begin(questionData));
  const question = hasQuestion && tagsToLines(questionData.qtext).trim();
  const isHeard = type.startsWith('q_listening');
  const task = useMockTask(host, {
    type,
    plan: isHeard ? listening : reading,
    isUntouched: kind.isUntouched?.(answer),
    onRedo: () => change(kind.begin(questionData)),
    fields: () => markedFields(kind, answer, pointFields),
  });
  const view = { answer, onChange: change, isLocked: false, color: colors.skyShade01DM2 };
  return (
    <MockTaskPage
      host={host}
      task={task}
      instruction={t(instruction)}
      isEmpty={kind.isEmpty(answer)}
      isTyped={kind.isTyped}
      foot={kind.Foot && <kind.Foot {...view} />}
    >
      {isHeard && <AudioPromptBar address={questionData.qaudio} task={task} />}
      {question && <PromptText>{question}</PromptText>}
      <kind.View {...view} />
    </MockTaskPage>
  );
}
