import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ProgressIndicator } from '@/common/facades';
import { Fonts } from '@/common/fonts';
import type { Theme } from '@/common/palette';
import { radius, space } from '@/common/theme';
import { useText } from '@/localisation';

import { AppModal } from './AppModal';
import { Text } from './basics';
import { ProgressBar } from './ProgressBar';

type Props = { currentTheme: Theme; ref?: Ref<ProgressIndicator> };

/**
 * Shows how far a download is, or just that it goes on: some have no percentage. Nothing closes it but the end of the
 * download.
 */
export function AppDownloadLoader({ currentTheme: { colors }, ref }: Props) {
  const t = useText();
  const [isLoading, showLoader] = useState(false);
  const [progressStatus, onProgress] = useState<number | string>(0);
  const isCounted = progressStatus !== '';
  useImperativeHandle(ref, () => ({ showLoader, onProgress }), []);

  return (
    <AppModal visible={isLoading}>
      <View style={[styles.card, { backgroundColor: colors.whiteDM2 }]}>
        <Text accessibilityLiveRegion="polite" style={[styles.text, { color: colors.blackDM1 }]}>
          {t('VEXA_279')}
          {isCounted && ` (${progressStatus}%)`}
        </Text>
        {isCounted ? (
          <ProgressBar
            name={t('VEXA_279')}
            percentage={Number(progressStatus)}
            color={colors.themeBlueDM1}
            trackColor={colors.lightGrayColorDM1}
            style={styles.track}
          />
        ) : (
          <ActivityIndicator color={colors.themeBlueDM1} />
        )}
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: radius.l,
    gap: space.l,
    maxWidth: 480,
    paddingVertical: space.xl,
    width: '90%',
  },
  text: { fontFamily: Fonts.medium, textAlign: 'center' },
  track: { width: '85%' },
});
