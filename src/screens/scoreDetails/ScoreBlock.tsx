import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScoreRecord } from '@/api/records/score';
import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';
import { AiScorePracticeFrom } from '@/components/scores/AiScorePracticeFrom';
import { SkillDials } from '@/components/scores/SkillDials';
import type { SkillPoints } from '@/marking/answerPoints';

type Props = {
  title?: string;
  score: ScoreRecord;
  points: readonly SkillPoints[];
  children: ReactNode;
};

/** What an answer was worth. */
export function ScoreBlock({ title, score, points, children }: Props) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.block}>
      <AiScorePracticeFrom title={title} isPracticeFromComputer={score.practice_from === 1} />
      {points.length > 0 && <SkillDials points={points} />}
      {children}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    block: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      gap: space.l,
      padding: space.l,
    },
  });
