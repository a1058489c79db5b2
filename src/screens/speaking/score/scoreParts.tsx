import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { TranscriptText } from '@/components/scores/MarkedAnswer';
import { useResponseTitle } from '@/components/scores/ownScore';
import { ScorePanel } from '@/components/scores/ScorePanel';
import { SkillProgress } from '@/components/scores/SkillProgress';
import { useText } from '@/localisation';

import { enablingSkills, type Judged } from './enablingSkills';

type SkillsProps = Judged & {
  /** The answer to a short question. */
  type: boolean;
  /** The answer to a situation. */
  isRTS: boolean;
};

export function SpeakingSectionEnablingSkills({ type, isRTS, ...judged }: SkillsProps) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <View style={styles.skills}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('VEXA_136')}
      </Text>
      {enablingSkills(judged, type, isRTS).map(({ title, ...points }) => (
        <SkillProgress key={title} title={t(title)} color={colors.themeOrangeDM1} {...points} />
      ))}
    </View>
  );
}

type ResponseProps = { finalTranscript: string; studentId: number };

/** What was heard, word for word: right, nearly right or wrong. */
export const ReadAloudUserResponse = ({ finalTranscript, studentId }: ResponseProps) => (
  <ScorePanel title={useResponseTitle(studentId)}>
    <TranscriptText markup={finalTranscript} />
  </ScorePanel>
);
export const RepeatSentenceUserResponse = ReadAloudUserResponse;
export const AnswerShortQuestionUserResponse = ReadAloudUserResponse;

/** What was heard of an answer in the student's own words. */
export function DescribeImageUserResponse({ finalTranscript, studentId }: ResponseProps) {
  const styles = useStyles(myStyles);
  const said = finalTranscript.trim();
  return (
    <ScorePanel title={useResponseTitle(studentId)}>
      {!!said && <Text style={styles.said}>{said.charAt(0).toUpperCase() + said.slice(1)}</Text>}
    </ScorePanel>
  );
}
export const ReTellLectureUserResponse = DescribeImageUserResponse;

const styles = StyleSheet.create({
  skills: { gap: space.m },
  title: { fontFamily: Fonts.semi_bold },
});
const myStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    said: { color: dark ? colors.grayShade9EDM1 : colors.grayShade67, lineHeight: 26 },
  });
