import { type ComponentProps, type ComponentRef, createContext, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type AnimatedRef,
  interpolate,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
} from 'react-native-reanimated';

import { radius, space, useTheme } from '@/common/theme';

import { AppScrollView } from './AppScrollView';
import type { ScrollView } from './basics';

type Scroller = ComponentRef<typeof ScrollView>;
type Props = Omit<ComponentProps<typeof AppScrollView>, 'ref'> & {
  customIndicatorColor?: string;
  ref?: Ref<Scroller>;
};

const SHORTEST_BAR = space.xxl;

/** The page around a list, which scrolls while something is dragged to its edge. */
export const PageScroller = createContext<AnimatedRef<Scroller> | undefined>(undefined);

/**
 * The scroller of the question pages: a bar of the app's own shows that there is more to read, and the keyboard
 * covers no answer.
 */
export function IndicatorScrollView({
  customIndicatorColor,
  style,
  onLayout,
  onContentSizeChange,
  children,
  ref,
  ...props
}: Props) {
  const scroller = useAnimatedRef<Scroller>();
  const scrolled = useScrollOffset(scroller);
  const { colors } = useTheme();
  const [page, setPage] = useState(0);
  const [content, setContent] = useState(0);
  const hidden = Math.max(0, content - page);
  const bar = Math.max(SHORTEST_BAR, (page * page) / Math.max(content, 1));
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(scrolled.get(), [0, hidden], [0, page - bar], 'clamp') }],
  }));

  return (
    <View style={[styles.frame, style]}>
      <AppScrollView
        {...props}
        ref={(view) => {
          scroller(view);
          if (typeof ref === 'function') ref(view);
          else if (ref) ref.current = view;
        }}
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
      </AppScrollView>
      {hidden > 1 && (
        <Animated.View
          style={[
            styles.bar,
            { backgroundColor: customIndicatorColor ?? colors.grayShade67DM1, height: bar },
            moving,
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
