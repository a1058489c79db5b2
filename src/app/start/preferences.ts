import { I18nManager } from 'react-native';

import { runtime } from '@/common/runtime';
import { Storage } from '@/common/storage';
import { soundOff } from '@/common/utility/device';
import { changeLanguage } from '@/localisation';
import { sound } from '@/platform/sound';
import { store } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';
import { AudioSections, restorePlayback } from '@/store/audioSections';
import { Auth } from '@/store/auth';

export const restoreLanguage = async () => changeLanguage(await Storage.getLanguage());

/** The institute that the student chose; the sign-in screens open with it. */
export async function restoreInstitute() {
  const institute = await Storage.getInstituteCode();
  if (!institute) return;
  store.dispatch(Auth.actions.updateInstituteInfo(institute));
  runtime.instituteCode = institute.institude_code;
}

/** All that the app remembers between runs and that no screen waits for. */
export function restorePreferences() {
  runtime.beepSound = sound.open(require('@/Assets/Sounds/beep.mp3'));
  I18nManager.allowRTL(false);
  void soundOff(false); // the phone may have ended the app during an answer
  void Storage.getPreviousAccessToken().then((token) => (runtime.previousToken = token ?? ''));
  void restorePlaylists();
}

async function restorePlaylists() {
  const settings = await Storage.getPlayBackSettings();
  const selectedSpeakerForTrackPlayer = (await Storage.getSelectedSpeakerAsPerQuestion()) ?? {};
  const { updateAudioSectionState } = AudioSections.actions;
  if (settings) store.dispatch(updateAudioSectionState(restorePlayback(settings)));
  store.dispatch(updateAudioSectionState({ selectedSpeakerForTrackPlayer }));
  store.dispatch(
    ActiveQuestion.actions.updateActiveQuestionState({ selectedSpeakerForTrackPlayer }),
  );
}
