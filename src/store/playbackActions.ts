import type { PlaybackSettings } from '@/common/playback';
import { Storage } from '@/common/storage';

import type { AppDispatch, RootState } from '.';
import { AudioSections } from './audioSections';

/** Changes how playlists play, from now on and in later runs of the app. */
export const changePlayback =
  (change: Partial<PlaybackSettings>) => (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(AudioSections.actions.updateAudioSectionState(change));
    const { AudioSections: now } = getState();
    // All of them at once: of two quick changes, both stay.
    void Storage.setPlaybackSettings({
      isShuffleList: now.isShuffleList,
      isRepeatCurrentTrackForTwoTimes: now.isRepeatCurrentTrackForTwoTimes,
      isRepeatCurrentTrackForThreeTimes: now.isRepeatCurrentTrackForThreeTimes,
      isRepeatCurrentTrackForFiveTimes: now.isRepeatCurrentTrackForFiveTimes,
      totalRepeatCountForTrack: now.totalRepeatCountForTrack,
      plackBackIntervalBetweenTwoAudio: now.plackBackIntervalBetweenTwoAudio,
      speedRate: now.speedRate,
    });
  };
