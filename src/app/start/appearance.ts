import { Appearance } from 'react-native';

import { darkMode, lightMode } from '@/common/palette';
import { runtime } from '@/common/runtime';
import { Storage } from '@/common/storage';
import { applyTheme } from '@/common/theme';
import { setColors } from '@/common/toast';
import { device } from '@/platform/device';

function show(mode: string) {
  const theme = mode.includes('dark') ? darkMode : lightMode;
  runtime.Color = theme.colors;
  setColors(theme.colors);
  applyTheme(theme);
  if (runtime.isAutoDeviceTheme) device.setTheme();
  else device.setTheme(theme.dark ? 'dark' : 'light');
}

runtime.changeTheme = (mode) => {
  void Storage.setTheme(mode);
  show(mode);
};

/** Shows the app as the student left it, or as the phone is now when the student wants that. */
export async function restoreTheme() {
  runtime.isAutoDeviceTheme = (await Storage.getAutoDeviceTheme()) === true;
  const phone = runtime.isAutoDeviceTheme && Appearance.getColorScheme();
  show(phone || (await Storage.getTheme()));
}
