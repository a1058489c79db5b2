import { useEffect, useState } from 'react';
import { Appearance } from 'react-native';

import { Const, Storage } from '@/common';
import { runtime } from '@/common/runtime';

const followPhone = () => runtime.changeTheme(Appearance.getColorScheme() ?? 'light');

/** The choice of the theme. While it follows the phone, the app itself hears of the phone's changes. */
export function useDarkModeScreen() {
  const [isToggleEnabled, setToggleEnabled] = useState(Const.isAutoDeviceTheme);
  useEffect(() => {
    if (Const.isAutoDeviceTheme) followPhone();
  }, []);

  async function onToggle(isOn: boolean) {
    await Storage.setDeviceAutoTheme(isOn);
    setToggleEnabled(isOn);
    Const.isAutoDeviceTheme = isOn;
    if (isOn) followPhone();
  }

  return { isToggleEnabled, onToggle, onPressManualMode: runtime.changeTheme };
}
