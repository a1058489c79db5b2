import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { emitEvents } from '@/common/events';
import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';

import type { ScrollView } from '../basics';
import { IndicatorScrollView } from '../IndicatorScrollView';
import { ScoreTab } from '../scores/ScoreTab';
import { TryAgain } from '../TryAgain';
import { InterruptedScreenModal } from './InterruptedScreenModal';
import { LanguageModal } from './LanguageModal';
import { QuestionHeader } from './questionHeader/QuestionHeader';
import { useQuestionEvent } from './useQuestionEvent';
import type { Task } from './useTask';

type Props = {
  task: Pick<Task<unknown>, 'question' | 'notices'>;
  /** The task, its clock and its switches, in the order in which they show. */
  children: ReactNode;
  /** Lies over the foot of the page, above the bar. */
  overlay?: ReactNode;
};

/** The page of a question, with the scores for it below. */
export function TaskPage({ task: { question, notices }, children, overlay }: Props) {
  const styles = useStyles(myStyles);
  const isInFront = useIsFocused();
  const page = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const showTop = () => page.current?.scrollTo({ y: 0 });
  useQuestionEvent(emitEvents.updateQuestion, showTop);

  return (
    <>
      <IndicatorScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        {notices.failure ? (
          <TryAgain failure={notices.failure} onPress={notices.beginAgain} />
        ) : (
          <QuestionHeader />
        )}
        {question && (
          <>
            {children}
            <Line />
            <ScoreTab />
          </>
        )}
      </IndicatorScrollView>
      {overlay}
      <InterruptedScreenModal
        visible={notices.isInterrupted}
        onPress={() => {
          showTop();
          notices.beginAgain();
        }}
      />
      <LanguageModal
        visible={isInFront && notices.isLanguageAsked} // not over the list of a notification
        onPressSubmitAnswer={notices.chooseLanguage}
        onRequestClose={notices.closeLanguage}
      />
    </>
  );
}

/** Parts the blocks of a page. */
export const Line = () => <View style={useStyles(myStyles).line} />;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: {
      alignSelf: 'center',
      gap: space.l,
      maxWidth: 760,
      padding: space.l,
      paddingBottom: 48, // the microphone stands out of the bar below
      width: '100%',
    },
    line: { backgroundColor: colors.lightGrayColorDM1, height: 1 },
  });
