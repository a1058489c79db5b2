import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';

import { Text, Touchable } from './basics';
import { useOnce } from './once';

type Props = {
  label?: string;
  onPress?: () => unknown;
  /** Ignores taps; the caller gives the look. */
  disable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  isBorder?: boolean;
  isArrow?: boolean;
  arrowImgStyle?: StyleProp<ImageStyle>;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
};

export function AppButton({
  label = '',
  onPress = () => {},
  disable = false,
  containerStyle,
  labelStyle,
  isBorder = false,
  isArrow = false,
  arrowImgStyle,
  image,
  imageStyle,
}: Props) {
  const styles = useStyles(myStyles);
  const { act, isActing } = useOnce(onPress);
  return (
    <Touchable onPress={act} disabled={disable || isActing} style={[styles.button, containerStyle]}>
      {image && <Image source={image} resizeMode="contain" style={[styles.icon, imageStyle]} />}
      <Text style={[styles.label, isBorder && styles.quietLabel, labelStyle]}>{label}</Text>
      {isArrow && (
        <Image
          source={Images.whiteArrow}
          resizeMode="contain"
          style={[styles.arrow, arrowImgStyle]}
        />
      )}
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      backgroundColor: colors.themeOrangeDM1,
      borderRadius: radius.round,
      flexDirection: 'row',
      gap: space.s,
      justifyContent: 'center',
      minHeight: touchSize + space.xs,
      minWidth: 2 * touchSize,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
    label: {
      color: colors.whiteDM1,
      flexShrink: 1,
      fontFamily: Fonts.semi_bold,
      textAlign: 'center',
    },
    quietLabel: { color: colors.grayShadeB2DM1 },
    icon: { height: 20, width: 20 },
    arrow: { height: textSize.body, tintColor: colors.whiteDM1, width: textSize.body },
  });
