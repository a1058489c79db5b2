import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Emitter, emitEvents } from '@/common/events';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { secondsTommss } from '@/common/utility/time';
import { AppShadow } from '@/components/AppShadow';
import { Text, Touchable } from '@/components/basics';
import { oneTap } from '@/components/layers';
import { BeginningCountdown } from '@/components/practice/BeginningCountdown';
import { QuestionNavigation } from '@/components/practice/QuestionNavigation';
import { RedoOrSubmit } from '@/components/practice/RedoOrSubmit';
import {
  type CountdownHandle,
  useCountdownValue,
} from '@/components/practice/useBeginningCountdown';
import { useQuestionBar } from '@/components/practice/useQuestionBar';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { useSpeakingRules } from './speakingRules';
import { useRecordRun } from './useRecordRun';

type Props = {
  /** Shows the countdown in place of the recording. */
  isTimer: boolean;
  beginningTime: number;
  beginningTimerOver(): void;
  ref?: Ref<CountdownHandle>;
};

/** The bar under the questions of speaking, with its microphone. */
export function BottomTimerView({ isTimer, beginningTime, beginningTimerOver, ref }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { bottom } = useSafeAreaInsets();
  const { think, answer } = useSpeakingRules().seconds;
  const isAudioPlayed = useAppSelector((state) => state.ActiveQuestion.isAudioPlayed);
  const run = useRecordRun(answer);
  const bar = useQuestionBar(run.wait);
  const seconds = useCountdownValue(ref, beginningTime, beginningTimerOver);

  const isStarted = run.phase === 'recording' || run.phase === 'over';
  const isOff = run.phase === 'waiting' || run.phase === 'over';

  /** Goes on to what comes next: the prompt, the time to think, the answer, its end. */
  function pressMicrophone() {
    if (run.phase === 'recording') run.stop();
    else if (isTimer) Emitter.emit(emitEvents.cleanBeginTimer);
    else Emitter.emit(think ? emitEvents.stopAudioPlaying : emitEvents.afterQuestionLoad);
  }

  return (
    <AppShadow>
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, space.s) }]}>
        <View style={[styles.progress, { width: `${(run.seconds / answer) * 100}%` }]} />
        <QuestionNavigation bar={bar}>
          <Touchable
            accessibilityLabel={isStarted ? 'Stop' : 'Speak'}
            disabled={isOff}
            onPress={oneTap(pressMicrophone)}
            style={[styles.microphone, isOff && styles.off]}
          >
            <Image
              source={isStarted ? Images.stop : Images.mic}
              style={isStarted ? styles.stop : styles.icon}
            />
          </Touchable>
        </QuestionNavigation>
        {isTimer ? (
          <BeginningCountdown seconds={seconds} label={isAudioPlayed ? t('VEXA_242') : undefined} />
        ) : run.phase === 'over' ? (
          <RedoOrSubmit bar={bar} />
        ) : (
          <Text accessibilityRole="timer" style={styles.time}>
            {run.seconds > 0 ? secondsTommss(run.seconds) : ' '}
          </Text>
        )}
      </View>
    </AppShadow>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: { backgroundColor: colors.whiteDM2, paddingTop: space.xs },
    progress: {
      backgroundColor: colors.themeOrangeDM1,
      height: 3,
      left: 0,
      position: 'absolute',
      top: 0,
    },
    /** Half of it stands above the bar. */
    microphone: {
      alignItems: 'center',
      backgroundColor: colors.themeOrangeDM1,
      borderRadius: radius.round,
      boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
      height: 64,
      justifyContent: 'center',
      marginBottom: space.xs,
      marginTop: -36,
      width: 64,
    },
    off: { backgroundColor: colors.themeGrayDM1 },
    icon: { height: 28, resizeMode: 'contain', tintColor: colors.white, width: 28 },
    stop: { height: 20, resizeMode: 'contain', tintColor: colors.white, width: 20 },
    time: {
      color: colors.grayShade63,
      fontFamily: Fonts.bold,
      fontSize: textSize.body,
      fontVariant: ['tabular-nums'],
      lineHeight: touchSize,
      textAlign: 'center',
    },
  });
