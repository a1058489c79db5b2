import { useEffect, useState } from 'react';
import { Appearance } from 'react-native';

import { runtime } from '@/common/runtime';
import { Storage } from '@/common/storage';

/** A phone that had to match the app answers with the app's theme; its own comes a moment later, as a change. */
const matchPhone = () => runtime.changeTheme(Appearance.getColorScheme() ?? 'light');

/** The choice of the theme. While it follows the phone, the app itself hears of the phone's changes. */
export function useDarkModeScreen() {
  const [isToggleEnabled, setToggleEnabled] = useState(runtime.isAutoDeviceTheme);
  useEffect(() => {
    if (runtime.isAutoDeviceTheme) matchPhone();
  }, []);

  async function onToggle(isOn: boolean) {
    await Storage.setDeviceAutoTheme(isOn);
    setToggleEnabled(isOn);
    runtime.isAutoDeviceTheme = isOn;
    matchPhone();
  }

  return { isToggleEnabled, onToggle, onPressManualMode: runtime.changeTheme };
}
