import { Platform } from 'react-native';

/** Turns speech into text for Android; app.config.ts names both. */
export const speechApp =
  Number(Platform.Version) >= 33
    ? 'com.google.android.tts'
    : 'com.google.android.googlequicksearchbox';
