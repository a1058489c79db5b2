import { useIsFocused } from '@react-navigation/native';

import { PHONE_FULL } from '@/common/utility/files';
import { useText } from '@/localisation';
import { files } from '@/platform/files';

import { CommonErrorModal } from '../dialogs/CommonErrorModal';
import { AudioPlayerCircle } from './AudioPlayerCircle';
import { useSectionColor } from '../taskType';
import type { QuestionAudio } from './useQuestionAudio';

type Props = {
  audio: QuestionAudio;
  /** Of the open question; nothing while there is none. */
  address?: string;
  replayAllowed: boolean;
};

/** Plays the sound of a question, or says that it can't be heard. */
export function QuestionPlayer({ audio, address, replayAllowed }: Props) {
  const t = useText();
  const color = useSectionColor();
  const { sound } = audio;
  const isTried = address !== undefined && sound?.address === address;
  // A notification may have opened something else, where an answer can be under way.
  const isInFront = useIsFocused();
  const hasFailed = isInFront && isTried && sound.hasFailed;
  return (
    <>
      <AudioPlayerCircle
        ref={audio.circle}
        vexaAudioLoaded={isTried}
        duration={sound?.seconds ?? 0}
        playTextAudio={audio.isPlaying}
        color={color}
        replayAllowed={replayAllowed && sound?.path !== undefined}
        onPressAudioPlayer={audio.press}
        speed={audio.speed}
        onPressSpeedSelect={audio.chooseSpeed}
      />
      <CommonErrorModal
        visible={hasFailed}
        title={t('VEXA_695')}
        desc={hasFailed && files.isPhoneFull() ? PHONE_FULL : t('VEXA_696')}
        btnText={t('VEXA_697')}
        onPressBtn={audio.retry}
        // Led elsewhere, the student has given nothing up.
        onRequestClose={() => isInFront && audio.giveUp()}
      />
    </>
  );
}
