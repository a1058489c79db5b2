import { type ComponentProps, type ComponentRef, createContext, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { type AnimatedRef, useAnimatedRef } from 'react-native-reanimated';

import { radius, space, useTheme } from '@/common/theme';

import { ScrollView } from './basics';

type Props = ComponentProps<typeof ScrollView> & { customIndicatorColor?: string };

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);
const SHORTEST_BAR = space.xxl;

type Scroller = ComponentRef<typeof ScrollView>;
/** The page around a list, which scrolls while something is dragged to its edge. */
export const PageScroller = createContext<AnimatedRef<Scroller> | undefined>(undefined);

/** The scroller of the question pages: a bar of the app's own shows that there is more to read. */
export function IndicatorScrollView({
  customIndicatorColor,
  style,
  onScroll,
  onLayout,
  onContentSizeChange,
  children,
  ref,
  ...props
}: Props) {
  const scroller = useAnimatedRef<Scroller>();
  const { colors } = useTheme();
  const [scrolled] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const [content, setContent] = useState(0);
  const hidden = Math.max(0, content - page);
  const bar = Math.max(SHORTEST_BAR, (page * page) / Math.max(content, 1));

  return (
    <View style={[styles.frame, style]}>
      <AnimatedScrollView
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        {...props}
        ref={(view: Scroller | null) => {
          scroller(view);
          if (typeof ref === 'function') ref(view);
          else if (ref) ref.current = view;
        }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: onScroll ?? undefined,
        })}
        onLayout={(event) => {
          setPage(event.nativeEvent.layout.height);
          onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          setContent(height);
          onContentSizeChange?.(width, height);
        }}
      >
        <PageScroller value={scroller}>{children}</PageScroller>
      </AnimatedScrollView>
      {hidden > 1 && (
        <Animated.View
          style={[
            styles.bar,
            {
              backgroundColor: customIndicatorColor ?? colors.grayShade67DM1,
              height: bar,
              transform: [
                {
                  translateY: scrolled.interpolate({
                    inputRange: [0, hidden],
                    outputRange: [0, page - bar],
                    extrapolate: 'clamp',
                  }),
                },
              ],
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  bar: {
    borderRadius: radius.round,
    opacity: 0.6,
    pointerEvents: 'none',
    position: 'absolute',
    right: 2,
    top: 0,
    width: 3,
  },
});
