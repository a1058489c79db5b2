import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { BusyIndicator } from '@/common/facades';
import type { Colors } from '@/common/palette';
import { radius, space, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { Layer } from './layers';

type Props = { visible?: boolean; ref?: Ref<BusyIndicator> };

/** Covers the app while it is busy, and takes every touch and the back key. */
export function AppLoader({ visible = false, ref }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const [shown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({ showLoader: setShown }), []);

  return (
    (visible || shown) && (
      <Layer>
        {/* Softly: an answer that comes at once shows no flicker. */}
        <Animated.View entering={FadeIn} style={styles.overlay}>
          <View
            style={styles.box}
            accessible
            accessibilityRole="progressbar"
            accessibilityLabel={t('VEXA_476')}
          >
            <ActivityIndicator size="large" color={colors.skyShade01DM2} />
          </View>
        </Animated.View>
      </Layer>
    )
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    overlay: {
      alignItems: 'center',
      backgroundColor: colors.modalOverlayDM1,
      flex: 1,
      justifyContent: 'center',
    },
    box: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.l,
      boxShadow: '0 4px 16px rgba(0, 0, 0, 0.15)',
      padding: space.xl,
    },
  });
