import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { emitEvents } from '@/common/events';
import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, touchSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { type ScrollView, Text } from '../basics';
import { IndicatorScrollView } from '../IndicatorScrollView';
import { Toggle } from '../Toggle';
import { ScoreTab } from '../scores/ScoreTab';
import { QuestionHeader } from './questionHeader/QuestionHeader';
import { useSectionColor } from './taskType';
import { useQuestionEvent } from './useQuestionEvent';

type Props = {
  /** False while one is on its way. */
  hasQuestion: boolean;
  children: ReactNode;
  /** The line with the answer's time. */
  timer?: ReactNode;
  isAnswerShown?: boolean;
  /** Without it there is nothing to show. */
  onShowAnswer?(shown: boolean): void;
  /** Names the switch, when it is not "Answer". */
  answerLabel?: string;
  /** What the switch shows beside the marks within the task. */
  answer?: ReactNode;
};

/** The page of a question: the task, its time, and the answer for who wants to see it. */
export function TaskPage({
  hasQuestion,
  children,
  timer,
  isAnswerShown = false,
  onShowAnswer,
  answerLabel,
  answer,
}: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const color = useSectionColor();
  const page = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const label = answerLabel ?? t('VEXA_135');
  useQuestionEvent(emitEvents.updateQuestion, () => page.current?.scrollTo({ y: 0 }));

  return (
    <IndicatorScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <QuestionHeader />
      {children}
      {timer}
      <View style={styles.line} />
      {onShowAnswer && (
        <>
          <View style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Toggle
              accessibilityLabel={label}
              value={isAnswerShown}
              onValueChange={onShowAnswer}
              color={color}
            />
          </View>
          {isAnswerShown && answer}
          <View style={styles.line} />
        </>
      )}
      {hasQuestion && <ScoreTab />}
    </IndicatorScrollView>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: {
      alignSelf: 'center',
      gap: space.l,
      maxWidth: 760,
      padding: space.l,
      paddingBottom: 2 * touchSize, // the last entry can be scrolled clear of the filter button
      width: '100%',
    },
    line: { backgroundColor: colors.lightGrayColorDM1, height: 1 },
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      minHeight: touchSize,
    },
    label: { fontFamily: Fonts.semi_bold },
  });
