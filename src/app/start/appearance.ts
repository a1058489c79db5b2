import { Appearance } from 'react-native';

import { Const, Storage, Utility } from '@/common';
import { darkMode, lightMode } from '@/common/palette';
import { runtime } from '@/common/runtime';
import { applyTheme } from '@/common/theme';

function show(mode: string) {
  const theme = mode.includes('dark') ? darkMode : lightMode;
  runtime.Color = theme.colors;
  Utility.setColors(theme.colors);
  applyTheme(theme);
}

runtime.changeTheme = (mode) => {
  void Storage.setTheme(mode);
  show(mode);
};

/** Shows the app as the student left it, or as the phone is now when the student wants that. */
export async function restoreTheme() {
  Const.isAutoDeviceTheme = (await Storage.getAutoDeviceTheme()) === true;
  const phone = Const.isAutoDeviceTheme && Appearance.getColorScheme();
  show(phone || (await Storage.getTheme()));
}
