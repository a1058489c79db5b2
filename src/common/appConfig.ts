import { Platform } from 'react-native';

import { settings } from '@/settings';

const [speechApp, olderSpeechApp] = settings.speechApps;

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
  speechAppStore: (Number(Platform.Version) >= 33 ? speechApp : olderSpeechApp).store,
  fileHost: settings.fileHost,
  testFileHost: settings.testFileHost,
  videoHosts: settings.videoHosts,
};
