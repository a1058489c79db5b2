import { StyleSheet, View } from 'react-native';

import { sectionColor } from '@/common/palette';
import { sections } from '@/common/taskTypes';
import { space, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import type { SkillPoints } from '@/marking/answerPoints';
import { shareOf } from '@/marking/scoreFraction';

import { AppAIComponent } from './AppAIComponent';

/** Written texts are marked as a whole, in the colour of writing. */
const sectionOf = { speaking: 0, writing: 1, reading: 2, listening: 3, overall: 1 } as const;

/** What an answer earned: a dial for each skill, side by side. */
export function SkillDials({ points }: { points: readonly SkillPoints[] }) {
  const t = useText();
  const theme = useTheme();
  return (
    <View style={styles.dials}>
      {points.map(({ skill, ...earned }) => (
        <AppAIComponent
          key={skill}
          heading={t(skill === 'overall' ? 'VEXA_178' : sections[sectionOf[skill]].nameKey)}
          color={sectionColor(theme, sectionOf[skill])}
          val={earned.got}
          totVal={earned.total}
          percentage={shareOf(earned)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dials: { columnGap: space.xxl, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
