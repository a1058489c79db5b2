import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { sectionColor } from '@/common/palette';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { space, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppAIComponent } from './AppAIComponent';

/** The dials of a score, side by side. */
export const SkillDials = ({ children }: { children: ReactNode }) => (
  <View style={styles.dials}>{children}</View>
);

type Props = { skill: SectionIndex; got: number; total: number };

/** What an answer says about one of the four skills. */
export function SkillDial({ skill, got, total }: Props) {
  const t = useText();
  const theme = useTheme();
  return (
    <AppAIComponent
      heading={t(sections[skill].nameKey)}
      color={sectionColor(theme, skill)}
      val={got}
      totVal={total}
      percentage={got / total}
    />
  );
}

const styles = StyleSheet.create({
  dials: { columnGap: space.xxl, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
