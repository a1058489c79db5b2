import type { Sound } from '@/platform/sound';

import { analytics } from './analyticsEvents';
import { APPConfig } from './appConfig';
import { buttonType } from './buttonType';
import { emitEvents, type ForegroundState } from './events';
import { mockTasks } from './mockTasks';
import { notificationTypes } from './notificationTypes';
import { sections } from './taskTypes';

/** The sound player of the mock-test task on screen. */
export interface MockSoundPlayer {
  onPlay(): void;
  onPause(): void;
  onResume(): void;
  onReset(): void;
}

type RunTimeFields = {
  /** Code of the institute in use. */
  instituteCode: string;
  /** The access token for which the microphone notice was last shown: it shows once per sign-in. */
  previousToken: string;
  isAutoDeviceTheme: boolean;
  /** The student is choosing a picture for a comment: leaving the app for that interrupts no question. */
  isCameraGalleryModal: boolean;
  /** The student is counted in, hears a prompt or speaks: nothing opens by itself. */
  isAnswering: boolean;
  /** What the question on screen last saw the app do. */
  previousAppState: ForegroundState | '';
  /** The filters of the question list were saved since it last loaded. */
  isFilterSavedForContinue: boolean;
  /** Played before a recording starts. */
  beepSound: Sound | null;
  soundPlayerRef: MockSoundPlayer | null;
};

const runTimeFields: RunTimeFields = {
  instituteCode: '',
  previousToken: '',
  isAutoDeviceTheme: false,
  isCameraGalleryModal: false,
  isAnswering: false,
  previousAppState: '',
  isFilterSavedForContinue: false,
  beepSound: null,
  soundPlayerRef: null,
};

const tables = {
  ...mockTasks,
  notificationTypes,
  analytics,
  emitEvents,
  buttonType,
  sound_category: { playback: 'Playback', record: 'Record', playAndRecord: 'PlayAndRecord' },
  qusCategory: {
    speaking: 'speaking',
    writing: 'writing',
    reading: 'reading',
    listening: 'listening',
  },
  /** By section index. */
  statisticsCategory: sections.map(({ category }) => category),
  /** The letters of answer options. */
  optionArray: Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ'),
  /** How a self-composed test gets its questions. */
  cyoModeType: { auto: 'auto', manual: 'manual' },
  /** This app in the stores. */
  playStore: APPConfig.playStore,
  appStore: APPConfig.appStore,
} as const;

/** What screens of different areas agree on. The run-time fields are read and written directly. */
export const Const = Object.assign(runTimeFields, tables);
