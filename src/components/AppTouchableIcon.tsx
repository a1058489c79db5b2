import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { AllColor } from '@/common/palette';
import { space } from '@/common/theme';

import { Touchable } from './basics';

type Props = {
  image: ImageSourcePropType;
  /** What a screen reader says of it. */
  accessibilityLabel: string;
  onPressIcon?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  isDisabled?: boolean;
  /** Turns a spinner in place of the icon; taps still count. */
  isLoading?: boolean;
};

/** A small picture to tap, white unless its style says otherwise. */
export function AppTouchableIcon({
  image,
  accessibilityLabel,
  onPressIcon,
  containerStyle,
  imageStyle,
  isDisabled = false,
  isLoading = false,
}: Props) {
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      disabled={isDisabled}
      hitSlop={space.m}
      onPress={() => onPressIcon?.()}
      style={[styles.button, containerStyle]}
    >
      {isLoading ? (
        <ActivityIndicator size="large" color={AllColor.white} />
      ) : (
        <Image source={image} style={[styles.icon, imageStyle]} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', height: 20, justifyContent: 'center', width: 20 },
  icon: { height: '100%', resizeMode: 'contain', tintColor: AllColor.white, width: '100%' },
});
