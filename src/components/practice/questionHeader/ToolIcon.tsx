import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

import { touchSize, useTheme } from '@/common/theme';

import { Touchable } from '../../basics';

type Props = {
  image: ImageSourcePropType;
  label: string;
  onPress(): void;
  /** Grey unless told otherwise. */
  color?: string;
};

/** A picture that can be pressed, with room for a finger around it. */
export function ToolIcon({ image, label, color, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={iconStyles.touch}>
      <Image source={image} style={[iconStyles.image, { tintColor: color ?? colors.themeGray }]} />
    </Touchable>
  );
}

export const iconStyles = StyleSheet.create({
  touch: { alignItems: 'center', height: touchSize, justifyContent: 'center', width: touchSize },
  image: { height: 24, resizeMode: 'contain', width: 24 },
});
