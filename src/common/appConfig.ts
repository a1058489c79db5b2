import { Platform } from 'react-native';

import { speechApp } from '@/platform/speechApp';
import { settings } from '@/settings';

/** The settings of this build; README.md says where they come from. */
export const APPConfig = {
  URL: settings.apiUrl,
  ONESIGNAL_APP_ID: settings.oneSignalAppId,
  CODE_PUSH_DEPLOYMENT_KEY: settings.updateKeys[Platform.OS === 'ios' ? 'ios' : 'android'],
  /** A build for testers: without remote configuration, with pictures from the test storage. */
  isUAT: settings.testBuild,
  updateServer: settings.updateServer,
  probeUrl: settings.probeUrl,
  playStore: settings.playStore,
  appStore: settings.appStore,
  /** Where a phone without the app that hears speech finds it. */
  speechAppStore: `https://play.google.com/store/apps/details?id=${speechApp}`,
  fileHost: settings.fileHost,
  testFileHost: settings.testFileHost,
  videoHosts: settings.videoHosts,
};
