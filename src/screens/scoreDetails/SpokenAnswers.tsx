import { StyleSheet } from 'react-native';

import type { Colors } from '@/common/palette';
import { useStyles } from '@/common/theme';
import { Text } from '@/components/basics';
import { TranscriptText } from '@/components/scores/MarkedAnswer';
import { useResponseTitle } from '@/components/scores/ownScore';
import { ScorePanel } from '@/components/scores/ScorePanel';

import type { AnswerProps } from './scoreProps';
import { readSpokenAnswer } from './spokenAnswer';

/** What was heard, word for word: right, nearly right or wrong. */
export const ReadAloudUserResponse = ({ score }: AnswerProps) => (
  <ScorePanel title={useResponseTitle(score.student_id)}>
    <TranscriptText markup={readSpokenAnswer(score).finalTranscript} />
  </ScorePanel>
);

/** What was heard of an answer in the student's own words. */
export function ReTellLectureUserResponse({ score }: AnswerProps) {
  const styles = useStyles(myStyles);
  const said = readSpokenAnswer(score).finalTranscript.trim();
  return (
    <ScorePanel title={useResponseTitle(score.student_id)}>
      {!!said && <Text style={styles.said}>{said.charAt(0).toUpperCase() + said.slice(1)}</Text>}
    </ScorePanel>
  );
}

const myStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    said: { color: dark ? colors.grayShade9EDM1 : colors.grayShade67, lineHeight: 26 },
  });
