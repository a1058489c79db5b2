import { darkMode, lightMode } from '@/common/palette';
import { runtime } from '@/common/runtime';
import { applyTheme } from '@/common/theme';
import { Storage, Utility } from '@/common';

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

/** Shows the app as the student left it. */
export const restoreTheme = async () => show(await Storage.getTheme());
