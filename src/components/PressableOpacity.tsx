import { type ComponentProps, type ComponentType, useRef } from 'react';
import { View } from 'react-native';

import { Touchable } from './basics';

const GUARD = 900;

/** Acts on the first press only; the next one counts after 900 quiet milliseconds. */
export function withPreventDoubleClick<Own extends { onPress?: unknown }>(
  Component: ComponentType<Own>,
) {
  return function Guarded(props: Omit<Own, 'onPress'> & { onPress?: () => void }) {
    const lastPress = useRef(-GUARD);
    const press = () => {
      const now = performance.now();
      const isQuiet = now - lastPress.current >= GUARD;
      lastPress.current = now;
      if (isQuiet) props.onPress?.();
    };
    return <Component {...(props as Own)} onPress={press} />;
  };
}

const GuardedTouchable = withPreventDoubleClick(Touchable);

type Props = ComponentProps<typeof GuardedTouchable> & { isDisable?: boolean };

/** A touchable that a double tap presses once. Disabled, it is a plain area. */
export function PressableOpacity({ isDisable = false, ...props }: Props) {
  return isDisable ? (
    <View style={props.style}>{props.children}</View>
  ) : (
    <GuardedTouchable {...props} />
  );
}
