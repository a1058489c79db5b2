import type { ComponentProps } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

import { touchSize, useTheme } from '@/common/theme';

import { Touchable } from './basics';

type Props = Omit<ComponentProps<typeof Touchable>, 'accessibilityLabel' | 'children'> & {
  image: ImageSourcePropType;
  /** Read aloud in place of the picture. */
  label: string;
  /** Grey unless told otherwise. */
  color?: string;
  /** Of the picture; the button around it always has room for a finger. */
  size?: number;
};

/** A picture that can be pressed. */
export function IconButton({ image, label, color, size = 24, style, ...touch }: Props) {
  const { colors } = useTheme();
  const look = { height: size, tintColor: color ?? colors.themeGray, width: size };
  return (
    <Touchable {...touch} accessibilityLabel={label} style={[iconStyles.touch, style]}>
      <Image source={image} style={[iconStyles.image, look]} />
    </Touchable>
  );
}

export const iconStyles = StyleSheet.create({
  touch: { alignItems: 'center', height: touchSize, justifyContent: 'center', width: touchSize },
  image: { height: 24, resizeMode: 'contain', width: 24 },
});
