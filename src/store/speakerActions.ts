import type { SpeakerAudio } from '@/api/records/question';
import { Storage } from '@/common/storage';

import { store } from '.';
import { ActiveQuestion } from './activeQuestion';
import { AudioSections } from './audioSections';

type Readings = { qaudio: string; multipleAudio: SpeakerAudio[] };

/** The question's own reading comes first, then those by other speakers. */
export const readingsOf = ({ qaudio, multipleAudio }: Readings): SpeakerAudio[] =>
  qaudio
    ? [{ speaker_id: -1, speaker_name: 'Female (IN)', qaudio }, ...multipleAudio]
    : multipleAudio;

/** The audio playlists play a question in the same voice. */
export async function rememberSpeaker(question_id: number, { speaker_id }: SpeakerAudio) {
  const selectedSpeakerForTrackPlayer = {
    ...store.getState().ActiveQuestion.selectedSpeakerForTrackPlayer,
    [question_id]: { speaker_id },
  };
  store.dispatch(
    AudioSections.actions.updateAudioSectionState({
      selectedSpeakerForTrackPlayer,
      playedCount: 1,
    }),
  );
  store.dispatch(
    ActiveQuestion.actions.updateActiveQuestionState({ selectedSpeakerForTrackPlayer }),
  );
  await Storage.setSelectedSpeakerAsPerQuestion(selectedSpeakerForTrackPlayer);
}
