import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';

import { AppShadow } from '../AppShadow';
import { BeginningCountdown } from './BeginningCountdown';
import { QuestionNavigation } from './QuestionNavigation';
import { RedoOrSubmit } from './RedoOrSubmit';
import { type CountdownHandle, useCountdownValue } from './useBeginningCountdown';
import { useQuestionBar } from './useQuestionBar';

type Props = {
  /** Shows the countdown in place of Redo and Submit. */
  isTimer?: boolean;
  beginningTime?: number;
  beginningTimerOver?(): void;
  ref?: Ref<CountdownHandle>;
};

/** The bar under the questions of writing, reading and listening. */
export function BottomWritingItem({
  isTimer = false,
  beginningTime = 0,
  beginningTimerOver = () => {},
  ref,
}: Props) {
  const styles = useStyles(myStyles);
  const { bottom } = useSafeAreaInsets();
  const bar = useQuestionBar();
  const seconds = useCountdownValue(ref, beginningTime, beginningTimerOver);
  return (
    <AppShadow>
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, space.s) }]}>
        <QuestionNavigation bar={bar} />
        {isTimer ? <BeginningCountdown seconds={seconds} /> : <RedoOrSubmit bar={bar} />}
      </View>
    </AppShadow>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({ bar: { backgroundColor: colors.whiteDM2, paddingTop: space.xs } });
