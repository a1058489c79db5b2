import { type ComponentRef, createRef, useEffect } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Fonts } from '@/common/fonts';
import { radius, space, textSize, touchSize } from '@/common/theme';
import { hideToast, useToast } from '@/common/toast';

import { Text } from './basics';

/** How long a toast stays. */
const SHORT = 2500;
/** The bar under a question is lower, with its microphone. */
const BAR = 3 * touchSize + space.m;

const box = createRef<ComponentRef<typeof View>>();

/** Shows the app's short messages above everything else. What they cover still hears every touch. */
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
      pointerEvents="none"
      style={[
        StyleSheet.absoluteFill,
        {
          paddingTop: top + space.xl,
          paddingBottom: keyboard ? keyboard + space.xl : bottom + BAR,
        },
        styles.host,
        toast && styles[toast.position],
      ]}
    >
      {toast && (
        <Animated.View key={toast.message} entering={FadeIn} exiting={FadeOut}>
          <View
            ref={box}
            accessible
            accessibilityRole="alert"
            accessibilityLiveRegion="polite"
            style={[styles.toast, { backgroundColor: toast.background }]}
          >
            <Text style={[styles.message, { color: toast.color }]}>{toast.message}</Text>
          </View>
        </Animated.View>
      )}
    </View>
  );
}

/** For whoever holds all that toasts can cover: a touch on one hides it. */
export function hideTouchedToast({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  box.current?.measure((_x, _y, width, height, left, top) => {
    if (pageX >= left && pageX <= left + width && pageY >= top && pageY <= top + height)
      hideToast();
  });
  return false; // it was meant for what lies beneath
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
