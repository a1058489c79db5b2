/** The apps that hear speech for Android: since its version 13, and before. */
export const speechApps = [
  'com.google.android.tts',
  'com.google.android.googlequicksearchbox',
] as const;
