import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Fonts } from '@/common/fonts';
import { radius, space, textSize } from '@/common/theme';
import { hideToast, useToast } from '@/common/toast';

import { Text, Touchable } from './basics';

/** How long a toast stays. */
const SHORT = 2500;

/** Shows the app's short messages above everything else; a tap hides one. */
export function ToastHost() {
  const toast = useToast();
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(hideToast, SHORT);
    return () => clearTimeout(timer);
  }, [toast]);
  return (
    <View
      pointerEvents="box-none"
      style={[
        StyleSheet.absoluteFill,
        { paddingTop: top + space.xl, paddingBottom: bottom + keyboard + space.xxl * 2 },
        styles.host,
        toast && styles[toast.position],
      ]}
    >
      {toast && (
        <Animated.View key={toast.message} entering={FadeIn} exiting={FadeOut}>
          <Touchable
            accessibilityRole="alert"
            accessibilityLiveRegion="polite"
            onPress={hideToast}
            style={[styles.toast, { backgroundColor: toast.background }]}
          >
            <Text style={[styles.message, { color: toast.color }]}>{toast.message}</Text>
          </Touchable>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { alignItems: 'center', paddingHorizontal: space.xl },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  toast: {
    borderRadius: radius.m,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
    maxWidth: 480,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  message: { fontFamily: Fonts.medium, fontSize: textSize.label, textAlign: 'center' },
});
