import { AccessibilityInfo, type HostInstance } from 'react-native';

export interface ScreenReader {
  /** Goes on with what this view holds, for whoever hears the app. */
  readFrom(view: HostInstance | null): void;
}

export const screenReader: ScreenReader = {
  readFrom: (view) => view && AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
