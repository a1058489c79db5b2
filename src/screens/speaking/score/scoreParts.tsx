import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import type { TaskCode } from '@/common/taskTypes';
import { space, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { TranscriptText } from '@/components/scores/MarkedAnswer';
import { useResponseTitle } from '@/components/scores/ownScore';
import { ScorePanel } from '@/components/scores/ScorePanel';
import { SkillDial, SkillDials } from '@/components/scores/SkillDials';
import { SkillProgress } from '@/components/scores/SkillProgress';
import { useText } from '@/localisation';
import { judgeShortAnswer, toExamPoints } from '@/marking/spokenScore';

import { enablingSkills, type Judged } from './enablingSkills';

const SPEAKING = 0;
const READING = 2;
const LISTENING = 3;

type Points = { speaking: number; reading: number; listening: number };

const SpeakingDial = ({ speaking }: Pick<Points, 'speaking'>) => (
  <SkillDial skill={SPEAKING} got={speaking} total={90} />
);

export const ReadAloudAiScoreCard = ({
  speaking,
  reading,
}: Pick<Points, 'speaking' | 'reading'>) => (
  <SkillDials>
    <SpeakingDial speaking={speaking} />
    <SkillDial skill={READING} got={toExamPoints(reading, 23)} total={90} />
  </SkillDials>
);

export const RepeatSentenceAiScoreCard = ({
  speaking,
  listening,
}: Pick<Points, 'speaking' | 'listening'>) => (
  <SkillDials>
    <SpeakingDial speaking={speaking} />
    <SkillDial skill={LISTENING} got={toExamPoints(listening, 23)} total={90} />
  </SkillDials>
);

export const DescribeImageAiScoreCard = ({ speaking }: Pick<Points, 'speaking'>) => (
  <SkillDials>
    <SpeakingDial speaking={speaking} />
  </SkillDials>
);

/** Also for the answer to a situation, which says nothing about listening. */
export const ReTellLectureAiScoreCard = ({
  speaking,
  listening,
  type,
}: Pick<Points, 'speaking' | 'listening'> & { type: TaskCode }) => (
  <SkillDials>
    <SpeakingDial speaking={speaking} />
    {type === 'q_speaking_retell' && (
      <SkillDial skill={LISTENING} got={toExamPoints(listening, 12)} total={90} />
    )}
  </SkillDials>
);

export function AnswerShortQuestionAiScoreCard({ content, fluency, pronoun }: Judged) {
  const { speaking, listening } = judgeShortAnswer(content, fluency, pronoun);
  return (
    <SkillDials>
      <SkillDial skill={SPEAKING} got={speaking} total={1} />
      <SkillDial skill={LISTENING} got={listening} total={1} />
    </SkillDials>
  );
}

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
