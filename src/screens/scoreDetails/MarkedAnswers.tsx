import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScoreRecord } from '@/api/records/score';
import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import {
  AnswerChips,
  AnswerWords,
  DictationLegend,
  DictationText,
} from '@/components/scores/MarkedAnswer';
import { useResponseTitle } from '@/components/scores/ownScore';
import { useText } from '@/localisation';
import { judgePairs, readOrder } from '@/marking/order';

import { OrderedLetters } from './OrderedLetters';
import type { AnswerProps } from './scoreProps';

const readAnswers = (score: ScoreRecord) => ({
  right: score.mobile_original_answer || score.original_answer,
  given: score.mobile_speech_transcript || score.final_transcript,
});

type ComparedProps = AnswerProps & { right: ReactNode; given: ReactNode; children?: ReactNode };

/** The right answer above the one that was given. */
function Compared({ score, right, given, children }: ComparedProps) {
  const t = useText();
  const styles = useStyles(myStyles);
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('VEXA_329')}
      </Text>
      {right}
      <View style={styles.divider} />
      <Text accessibilityRole="header" style={styles.title}>
        {useResponseTitle(score.student_id)}
      </Text>
      {given}
      {children}
    </View>
  );
}

/** Options by their letters. */
export function MultipleChoiceUserResponse({ score }: AnswerProps) {
  const { right, given } = readAnswers(score);
  return (
    <Compared
      score={score}
      right={<AnswerChips markup={right} />}
      given={<AnswerChips markup={given} />}
    />
  );
}

/** The words of blanks, or those that differ from a recording. */
export function FillInTheBlankUserResponse({ score }: AnswerProps) {
  const { right, given } = readAnswers(score);
  return (
    <Compared
      score={score}
      right={<AnswerWords markup={right} />}
      given={<AnswerWords markup={given} />}
    />
  );
}

/** Paragraphs by their letters, judged by who stands beside whom. */
export function ReOrderParagraphUserResponse({ score }: AnswerProps) {
  const { colors } = useTheme();
  const answers = readAnswers(score);
  const [right, given] = [readOrder(answers.right), readOrder(answers.given)];
  return (
    <Compared
      score={score}
      right={<OrderedLetters letters={right} />}
      given={
        <OrderedLetters
          letters={given}
          color={colors.themeGrayDM1}
          pairs={judgePairs(right, given)}
        />
      }
    />
  );
}

/** A sentence from dictation. Where it can be spelt in two ways, the student has chosen one. */
export function WFDUserResponse({ score }: AnswerProps) {
  const t = useText();
  const styles = useStyles(myStyles);
  const isBritishKnown = score.explain_text_british || score.questionInfo?.explain_text_british;
  return (
    <Compared
      score={score}
      right={<Text style={styles.sentence}>{readAnswers(score).right}</Text>}
      given={<DictationText markup={score.final_transcript || score.mobile_speech_transcript} />}
    >
      {!!isBritishKnown && (
        <Text style={styles.language}>
          {`English: ${t(score.language_pref ? 'VEXA_331' : 'VEXA_332')}`}
        </Text>
      )}
      <View style={styles.divider} />
      <DictationLegend />
    </Compared>
  );
}

const myStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    card: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      gap: space.m,
      padding: space.l,
    },
    title: { color: colors.blackDM1, fontFamily: Fonts.semi_bold },
    divider: { backgroundColor: colors.lightGrayColorDM1, height: 1 },
    sentence: { color: dark ? colors.grayShade9EDM1 : colors.grayShade67, lineHeight: 22 },
    language: { color: colors.grayShade63, fontSize: textSize.label, textAlign: 'right' },
  });
