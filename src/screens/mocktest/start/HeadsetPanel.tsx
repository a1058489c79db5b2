import { useSyncExternalStore } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { Text } from '@/components/basics';
import { ProgressBar } from '@/components/ProgressBar';
import { useText } from '@/localisation';

import { type HeadsetTest, LONGEST } from './HeadsetTest';

const looks = {
  fresh: { icon: Images.greenPlay, label: 'VEXA_392' },
  beep: { icon: Images.greenPlay, label: 'VEXA_392' },
  recording: { icon: Images.greenMic, label: 'VEXA_398' },
  playing: { icon: Images.greenPause, label: 'VEXA_445' },
  recorded: { icon: Images.greenPlay, label: 'VEXA_399' },
} as const;

/** The student hears whether the microphone hears. */
export function HeadsetPanel({ test }: { test: HeadsetTest }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const { phase, seconds, played } = useSyncExternalStore(test.subscribe, () => test.view);
  const { icon, label } = looks[phase];
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="header" style={styles.title}>
        Headphone & Microphone Test
      </Text>
      <ImageBackground source={Images.mockWave} resizeMode="contain" style={styles.wave}>
        <Image source={icon} style={styles.icon} />
      </ImageBackground>
      <ProgressBar
        name="Recording"
        percentage={(phase === 'recording' ? seconds / LONGEST : played) * 100}
        color={colors.skyShade01DM2}
        trackColor={colors.lightGrayColorDM1}
        style={styles.bar}
      />
      <Text>
        {phase === 'playing'
          ? t('VEXA_430')
          : `${t('VEXA_134')} : ${LONGEST - seconds} ${t('VEXA_106')}`}
      </Text>
      <AppButton
        label={t(label)}
        onPress={test.press}
        containerStyle={styles.button}
        labelStyle={styles.label}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    panel: { alignItems: 'center', gap: space.l },
    title: { fontFamily: Fonts.bold, fontSize: textSize.heading, textAlign: 'center' },
    wave: { alignItems: 'center', height: 80, justifyContent: 'center', width: 240 },
    icon: { height: 64, width: 64 },
    bar: { alignSelf: 'stretch', height: space.xs },
    button: { backgroundColor: colors.skyShade01DM2, minWidth: '50%' },
    label: { color: colors.darkBlue },
  });
