import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** The picture that covers the app while it starts. */
export interface Splash {
  hide(): void;
}

setOptions({ fade: true, duration: 1000 });
void preventAutoHideAsync();

export const splash: Splash = { hide };
