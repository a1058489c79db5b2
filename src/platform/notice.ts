import { Alert, type AlertButton } from 'react-native';

export interface Notice {
  /** The system's own dialog; it stays until the student has chosen. The last button is the main one. */
  show(title: string, message: string, buttons: NoticeButton[]): void;
}

export type NoticeButton = { text: string; onPress?(): void };

export const notice: Notice = {
  show: (title, message, buttons) =>
    Alert.alert(title, message, buttons satisfies AlertButton[], { cancelable: false }),
};
