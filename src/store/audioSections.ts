import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Mp3QuestionDetail } from '@/api/records/playlist';
import type { BookmarkData } from '@/api/records/question';
import type { PlaybackSettings, SelectedSpeakerForTrackPlayer } from '@/common/playback';
import type { SectionDetail } from '@/common/taskTypes';

import { merge } from './merge';
import { bookmarkRow, emptyList, type OrEmpty, type QuestionListState } from './questionList';

type Playlist = QuestionListState & {
  selectedSection: OrEmpty<SectionDetail>;
  activeSelectedQuestionDetails: OrEmpty<Mp3QuestionDetail>;
  /** How often the track has played so far, this time included. */
  playedCount: number;
};

export type AudioSectionsState = Playlist &
  Required<PlaybackSettings> & {
    isSubtitleVisible: boolean;
    selectedSpeakerForTrackPlayer: SelectedSpeakerForTrackPlayer;
  };

const nothingPlaying: Playlist = {
  ...emptyList,
  selectedSection: {},
  activeSelectedQuestionDetails: {},
  playedCount: 1,
};

const initialState: AudioSectionsState = {
  ...nothingPlaying,
  isShuffleList: false,
  isRepeatCurrentTrackForTwoTimes: false,
  isRepeatCurrentTrackForThreeTimes: false,
  isRepeatCurrentTrackForFiveTimes: false,
  totalRepeatCountForTrack: 1,
  plackBackIntervalBetweenTwoAudio: 3,
  speedRate: 1,
  isSubtitleVisible: true,
  selectedSpeakerForTrackPlayer: {},
};

/** The playlist, its playing track, and how tracks are played. */
export const AudioSections = createSlice({
  name: 'audioSection',
  initialState,
  reducers: {
    updateAudioSectionState: merge<AudioSectionsState>,

    /** How tracks are played stays. */
    clearAllAudioSectionState(state) {
      Object.assign(state, nothingPlaying);
    },

    /** By the time the server agrees, another question may be playing. */
    updateBookMark(
      state,
      {
        payload: { question_id, data },
      }: PayloadAction<{ question_id: number; data: BookmarkData }>,
    ) {
      const track = state.activeSelectedQuestionDetails;
      if (track.question_id === question_id) track.bookmarkData = data;
      bookmarkRow(state, question_id, data);
    },
  },
});

/** What was stored on the phone, ready to be put into the state: the chosen repetition sets the count. */
export function restorePlayback(stored: PlaybackSettings): Partial<AudioSectionsState> {
  const repetitions =
    (stored.isRepeatCurrentTrackForFiveTimes && 5) ||
    (stored.isRepeatCurrentTrackForThreeTimes && 3) ||
    (stored.isRepeatCurrentTrackForTwoTimes && 2);
  return { ...stored, totalRepeatCountForTrack: repetitions || stored.totalRepeatCountForTrack };
}
