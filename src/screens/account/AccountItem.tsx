import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, Opacity } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';

type Props = {
  name: string;
  image: ImageSourcePropType;
  /** How the setting stands. */
  state?: string;
  isArrow?: boolean;
  /** On a reddish ground. */
  isWarning?: boolean;
  onPressItem(): void;
};

/** A row of the account menu. */
export function AccountItem({
  name,
  image,
  state,
  isArrow = true,
  isWarning = false,
  onPressItem,
}: Props) {
  const styles = useStyles(myStyles);
  return (
    <Touchable onPress={onPressItem} style={[styles.row, isWarning && styles.warning]}>
      <Image source={image} style={styles.image} />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {state !== undefined && <Text style={styles.state}>{state}</Text>}
      {isArrow && <Image source={Images.arrowRight} style={styles.arrow} />}
    </Touchable>
  );
}

const myStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      backgroundColor: colors.skyShade54EB,
      borderRadius: radius.m,
      flexDirection: 'row',
      gap: space.m,
      minHeight: 60,
      paddingHorizontal: space.m,
      paddingVertical: space.s,
    },
    // The light pink would hide the name in the dark.
    warning: { backgroundColor: dark ? colors.themePink + Opacity[15] : colors.lightPinkShade },
    image: { height: 34, resizeMode: 'contain', width: 34 },
    name: { flex: 1, fontFamily: Fonts.bold },
    state: { color: colors.grayShade63, fontFamily: Fonts.medium, fontSize: textSize.label },
    arrow: { height: 20, resizeMode: 'contain', tintColor: colors.grayShade63, width: 20 },
  });
