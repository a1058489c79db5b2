import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Theme } from '@/common/palette';
import { space, textSize } from '@/common/theme';
import { showToast } from '@/common/toast';
import { text } from '@/localisation';
import { updates } from '@/platform/updates';

import { AppBottomSheet } from './AppBottomSheet';
import { AppButton } from './AppButton';
import { Text } from './basics';
import { ProgressBar } from './ProgressBar';

type Props = { isVisible?: boolean; onClose?: () => void; currentTheme: Theme };

/** Offers a newer version of the app and installs it. Only an update, or a second failure, closes it. */
export function CodePushModal({
  isVisible = false,
  onClose = () => {},
  currentTheme: { colors },
}: Props) {
  const [percentage, setPercentage] = useState<number>();
  const [hasFailed, setFailed] = useState(false);
  const isInstalling = percentage !== undefined;

  async function install() {
    setPercentage(0);
    try {
      await updates.install((fraction) => setPercentage(Math.floor(fraction * 100)));
      onClose();
    } catch {
      showToast(text('VEXA_570'), false, true); // below, it would cover the button
      setPercentage(undefined);
      setFailed(true);
      if (hasFailed) onClose();
    }
  }

  return (
    <AppBottomSheet visible={isVisible} disableClose>
      <View style={styles.content}>
        <Image source={Images.logo} style={styles.logo} />
        <Text accessibilityLiveRegion="polite" style={[styles.text, { color: colors.blackDM1 }]}>
          {isInstalling ? 'Installing...' : 'There is a newer version of this app available'}
        </Text>
        {isInstalling ? (
          <ProgressBar
            name="Installing"
            percentage={percentage}
            color={colors.skyShade01DM2}
            trackColor={colors.grayBorderColor}
            style={styles.track}
          />
        ) : (
          <AppButton label="Update" onPress={() => void install()} containerStyle={styles.button} />
        )}
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.xl, paddingVertical: space.xl },
  logo: { height: 72, resizeMode: 'contain', width: 72 },
  text: {
    fontFamily: Fonts.medium,
    fontSize: textSize.heading,
    paddingHorizontal: space.xl,
    textAlign: 'center',
  },
  track: { marginVertical: 20, width: '90%' }, // as high as the button
  button: { width: '90%' },
});
