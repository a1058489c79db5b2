import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { space } from '@/common/theme';
import { Text } from '@/components/basics';
import { SkillProgress } from '@/components/scores/SkillProgress';
import { type TextKey, useText } from '@/localisation';

export type EnablingSkill = {
  title: TextKey;
  color?: string;
  userScore: number | string;
  /** 0 for none. */
  finalScore: number;
  /** From 0 to 1. */
  progress: number;
};

type Props = {
  skills: readonly EnablingSkill[];
  /** Of the skills that have none of their own. */
  color?: string;
};

/** What makes up a score. */
export function EnablingSkillsPanel({ skills, color }: Props) {
  const t = useText();
  return (
    <View style={styles.skills}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('VEXA_136')}
      </Text>
      {skills.map(({ title, ...points }) => (
        <SkillProgress key={title} title={t(title)} color={color} {...points} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  skills: { gap: space.m },
  title: { fontFamily: Fonts.semi_bold },
});
