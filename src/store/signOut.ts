import { Player } from '@/common/facades';
import { ResetStack } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { Storage } from '@/common/storage';

import type { AppDispatch } from '.';
import { ActiveQuestion } from './activeQuestion';
import { AudioSections } from './audioSections';
import { Auth } from './auth';

/** Opens the sign-in screens of the same institute, and leaves nothing of the student in the app. */
export function signOut(dispatch: AppDispatch) {
  Player.resetPlayer();
  void Storage.logout();
  void Storage.setQuestionData([]);
  dispatch(ActiveQuestion.actions.clearQuestionDetails());
  dispatch(AudioSections.actions.clearAllAudioSectionState());
  dispatch(Auth.actions.clearData());
  ResetStack([{ name: Screen.AuthStack }]);
}
