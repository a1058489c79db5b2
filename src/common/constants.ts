import { analytics } from './analyticsEvents';
import { APPConfig } from './appConfig';
import { buttonType } from './buttonType';
import { emitEvents } from './events';
import { mockTasks } from './mockTasks';
import { notificationTypes } from './notificationTypes';
import { sections } from './taskTypes';

/** What screens of different areas agree on. What changes while the app runs stands in `runtime`. */
export const Const = {
  ...mockTasks,
  notificationTypes,
  analytics,
  emitEvents,
  buttonType,
  /** By section index. */
  statisticsCategory: sections.map(({ category }) => category),
  /** This app in the stores. */
  playStore: APPConfig.playStore,
  appStore: APPConfig.appStore,

  // Read by nobody yet, and kept on purpose.
  sound_category: { playback: 'Playback', record: 'Record', playAndRecord: 'PlayAndRecord' },
  qusCategory: {
    speaking: 'speaking',
    writing: 'writing',
    reading: 'reading',
    listening: 'listening',
  },
  /** The letters of answer options. */
  optionArray: Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ'),
  /** How a self-composed test gets its questions. */
  cyoModeType: { auto: 'auto', manual: 'manual' },
} as const;
