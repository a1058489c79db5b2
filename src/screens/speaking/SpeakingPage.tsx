import { type ReactNode, useState } from 'react';

import { APPConfig } from '@/common/appConfig';
import { openLink } from '@/common/links';
import { Text } from '@/components/basics';
import { PrerequisitesModal } from '@/components/dialogs/PrerequisitesModal';
import { AnswerSwitch } from '@/components/practice/AnswerSwitch';
import { QuestionPlayer } from '@/components/practice/QuestionPlayer';
import { Line, TaskPage } from '@/components/practice/TaskPage';
import { speech } from '@/platform/speech';

import { useSpeakingRules } from './speakingRules';
import type { SpeakingTask } from './useSpeakingTask';

type Props = {
  task: SpeakingTask;
  children?: ReactNode;
  /** Shown by a switch of this name, for who wants to see it. */
  answer?: { label?: string; text: ReactNode };
};

export function SpeakingPage({ task, children, answer }: Props) {
  const rules = useSpeakingRules();
  const [isSpeechMissing, setSpeechMissing] = useState(() => !speech.isAvailable());
  return (
    <>
      <TaskPage task={task}>
        {children}
        {rules.hasPrompt && (
          <QuestionPlayer
            audio={task.audio}
            address={task.question?.detail.qaudio}
            replayAllowed={false}
          />
        )}
        {answer && (
          <>
            <Line />
            <AnswerSwitch label={answer.label} isOn={task.isAnswerShown} onChange={task.showAnswer}>
              <Text>{answer.text}</Text>
            </AnswerSwitch>
          </>
        )}
      </TaskPage>
      <PrerequisitesModal
        requisitesModal={isSpeechMissing}
        onRequestClose={() => setSpeechMissing(false)}
        onPressInstall={() => openLink(APPConfig.speechAppStore)}
      />
    </>
  );
}
