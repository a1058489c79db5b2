import { useEffect, useEffectEvent } from 'react';

import type { ButtonType, PlaybackButton } from './buttonType';

/**
 * The names of the app's events. Name an event by its key here, never by its text. Those that nobody sends yet are kept
 * on purpose.
 */
export const emitEvents = {
  logout: 'logout',
  updateList: 'updateList',
  fromAppeared: 'fromAppeared',
  scrollEvent: 'scrollEvent',
  animatedScrollView: 'animatedScrollView',
  updateQuestion: 'updateQuestion',
  submitQuestion: 'submitQuestion',
  writingScore: 'writingScore',
  appeared: 'appeared',
  afterQuestionLoad: 'afterQuestionLoad',
  startBottomTimer: 'startBottomTimer',
  cleanBottomTimer: 'cleanBottomTimer',
  hideSubmit: 'hideSubmit',
  cleanBeginTimer: 'cleanBeginTimer',
  stopRecord: 'stopRecord',
  startAudioPlaying: 'startAudioPlaying',
  ReTellLectureBottomTimer: 'ReTellLectureBottomTimer',
  stopAudioPlaying: 'stopAudioPlaying',
  onPressAppear: 'onPressAppear',
  appStateChange: 'appStateChange',
  appStates: '@appState',
  closeForumModal: 'closeForumModal',
  enableSubmit: 'enableSubmit',
  freezeTimer: 'freezeTimer',
  updateOneSecond: 'updateOneSecond',
  audioCompleted: 'audioCompleted',
  subCommentSkeleton: 'subCommentSkeleton',
  forumCommentSkeleton: 'forumCommentSkeleton',
  onHomeScreenRefresh: 'onHomeScreenRefresh',
  playbackSettingUpdated: 'playbackSettingUpdated',
  audioCompletePlaying: 'audioCompletePlaying',
  playbackEvent: 'playbackEvent',
  onSpeakerChange: 'onSpeakerChange',
  saveMp3LastPracticeQuestion: 'saveMp3LastPracticeQuestion',
  timesUp: '@timesUp',
  updateScoreAfterRedoQuestionForMTAndSMT: 'updateScoreAfterRedoQuestionForMTAndSMT',
} as const;

export type AppEvent = (typeof emitEvents)[keyof typeof emitEvents];
export type ForegroundState = 'active' | 'background' | 'inactive';

/** What travels with an event; one that is not listed carries nothing. */
type Payloads = {
  appStateChange: [state: ForegroundState];
  '@appState': [state: ForegroundState];
  /** Open the question at this place of the filtered list, or start the open one again. */
  updateQuestion: [command: { type: ButtonType; question_index?: number }];
  stopRecord: [recording: boolean, secondsRecorded: number];
  playbackEvent: [button: PlaybackButton];
  subCommentSkeleton: [{ type: 'start' | 'stop'; student_record_id: number }];
  forumCommentSkeleton: [
    { type: 'start' | 'stop' } | { type: 'subCommentStart' | 'subCommentStop'; id: number },
  ];
  onSpeakerChange: [position: number];
  saveMp3LastPracticeQuestion: [
    {
      last_question: number;
      questionInfo: { question_id: number; hash_id: string; hash_tags: string };
    },
  ];
  /** The place where the next part begins. */
  '@timesUp': [next?: number | 'end'];
};
export type Payload<E extends AppEvent> = E extends keyof Payloads ? Payloads[E] : [];
type Listener<E extends AppEvent> = (...payload: Payload<E>) => void;

type Entry = { hear(...payload: unknown[]): void };

/** Runs every listener before `emit` returns, in the order in which they came. */
class AppEventBus {
  private readonly listeners = new Map<AppEvent, Set<Entry>>();

  emit<E extends AppEvent>(event: E, ...payload: Payload<E>) {
    const present = Array.from(this.listeners.get(event) ?? []);
    for (const { hear } of present)
      try {
        hear(...payload);
      } catch (error) {
        // The others still hear of it; the fault itself must not pass unseen.
        setTimeout(() => {
          throw error;
        });
      }
  }

  addListener<E extends AppEvent>(event: E, hear: Listener<E>): { remove(): void } {
    const entry = { hear } as Entry;
    const entries = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, entries.add(entry));
    return { remove: () => void entries.delete(entry) };
  }

  removeAllListeners() {
    this.listeners.forEach((entries) => entries.clear());
  }
}

export const Emitter = new AppEventBus();

/** Listens while the component is mounted, always with its latest handler. */
export function useAppEvent<E extends AppEvent>(event: E, handler: Listener<E>) {
  const latest = useEffectEvent(handler);
  useEffect(() => {
    const subscription = Emitter.addListener(event, (...payload) => latest(...payload));
    return () => subscription.remove();
  }, [event]);
}
