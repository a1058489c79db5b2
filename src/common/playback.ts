import { dictionary, flag, number, optional, type Read, record } from './read';

/** How the audio playlists play; what the student never chose is absent. */
export const playbackSettings = record({
  isShuffleList: flag,
  /** At most one of the three. */
  isRepeatCurrentTrackForTwoTimes: flag,
  isRepeatCurrentTrackForThreeTimes: flag,
  isRepeatCurrentTrackForFiveTimes: flag,
  totalRepeatCountForTrack: optional(number),
  /** Seconds. */
  plackBackIntervalBetweenTwoAudio: optional(number),
  speedRate: optional(number),
});
export type PlaybackSettings = Read<typeof playbackSettings>;

/** The voice that the student chose, by question id. */
export const selectedSpeakers = dictionary(record({ speaker_id: number }));
export type SelectedSpeakerForTrackPlayer = Read<typeof selectedSpeakers>;
