import { setStringAsync } from 'expo-clipboard';

/** Puts a text where the student can paste it from; tells whether that was allowed. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
