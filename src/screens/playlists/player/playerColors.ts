import { sectionColor, type Theme } from '@/common/palette';
import { useTheme } from '@/common/theme';
import { useAppSelector } from '@/store';

/** Speaking plays in orange, listening in blue; in the dark the controls are coloured, not the page. */
function playerColors(theme: Theme, isSpeaking: boolean) {
  const { colors, dark } = theme;
  const section = isSpeaking ? colors.orangeShadeE : colors.blue1E;
  const page = isSpeaking
    ? ([colors.orangeShadeEC, colors.orangeShadeC5] as const)
    : ([colors.blue1E5D9, colors.blueShade09] as const);
  return {
    section,
    /** From top to bottom. */
    page,
    bar: isSpeaking ? colors.orangeShadeEC9 : colors.blue1E5D,
    /** Of a round control, and of the glyph on it. */
    control: dark ? section : colors.white,
    glyph: dark ? colors.white : section,
    /** Of words that stand out. */
    accent: dark ? sectionColor(theme, isSpeaking ? 0 : 3) : colors.white,
  };
}

export function usePlayerColors() {
  const theme = useTheme();
  const isSpeaking = useAppSelector(
    ({ AudioSections }) => AudioSections.selectedSection.activeIndex === 0,
  );
  return playerColors(theme, isSpeaking);
}
