import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';

import { Text, Touchable } from './basics';
import { oneTap } from './layers';

type Props = {
  title?: string;
  titleImage?: ImageSourcePropType;
  children?: ReactNode;
  isOpen?: boolean;
  /** The student taps the title bar: flip `isOpen`. */
  onPressCollapsableButton?: () => void;
  /** False fixes the panel as it is: no tap, no arrow. */
  isCollapseViewVisible?: boolean;
  tintColor?: string;
  /** Turns a spinner in place of the children. */
  isLoaderVisible?: boolean;
  rootContainerStyle?: StyleProp<ViewStyle>;
  subContainerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  arrowContainerStyle?: StyleProp<ViewStyle>;
  arrowIconStyle?: StyleProp<ImageStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  titleImageContainer?: StyleProp<ViewStyle>;
  titleImageStyle?: StyleProp<ImageStyle>;
};

/** A titled panel whose caller opens and closes it. */
export function CollapsableView({
  title,
  titleImage,
  children,
  isOpen = true,
  onPressCollapsableButton,
  isCollapseViewVisible = true,
  tintColor,
  isLoaderVisible = false,
  ...look
}: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const line = tintColor !== undefined && { borderColor: tintColor };

  return (
    <View style={[line, look.rootContainerStyle]}>
      <Touchable
        accessibilityRole={isCollapseViewVisible ? 'button' : 'header'}
        aria-expanded={isCollapseViewVisible ? isOpen : undefined}
        disabled={!isCollapseViewVisible}
        onPress={oneTap(() => onPressCollapsableButton?.())}
        style={[
          styles.bar,
          isOpen ? styles.openBar : styles.closedBar,
          line,
          tintColor !== undefined && { backgroundColor: tintColor },
          look.subContainerStyle,
        ]}
      >
        <View style={[styles.titleArea, look.titleContainerStyle]}>
          {titleImage !== undefined && (
            <View style={[styles.disc, look.titleImageContainer]}>
              <Image
                source={titleImage}
                style={[styles.icon, { tintColor }, look.titleImageStyle]}
              />
            </View>
          )}
          <Text style={[styles.title, look.titleStyle]}>{title}</Text>
        </View>
        {isCollapseViewVisible && (
          <View style={[styles.arrowBox, look.arrowContainerStyle]}>
            <Image
              source={Images.arrowDown}
              style={[styles.arrow, isOpen && styles.turned, look.arrowIconStyle]}
            />
          </View>
        )}
      </Touchable>
      {isOpen && (
        <View style={[styles.body, line, look.childrenContainerStyle]}>
          {isLoaderVisible ? (
            <ActivityIndicator size="small" color={tintColor ?? colors.skyShade01DM1} />
          ) : (
            children
          )}
        </View>
      )}
    </View>
  );
}

const CORNER = 10;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      backgroundColor: colors.skyShade01DM2,
      borderColor: colors.skyShade01DM2,
      borderTopLeftRadius: CORNER,
      borderTopRightRadius: CORNER,
      borderWidth: 1,
      flexDirection: 'row',
      minHeight: touchSize,
      paddingHorizontal: 15,
      paddingVertical: 10,
    },
    openBar: { borderBottomWidth: 0 },
    closedBar: { borderBottomLeftRadius: CORNER, borderBottomRightRadius: CORNER },
    titleArea: { alignItems: 'center', flex: 1, gap: space.s, justifyContent: 'center' },
    disc: {
      alignItems: 'center',
      backgroundColor: colors.white,
      borderRadius: 10,
      height: 20,
      justifyContent: 'center',
      width: 20,
    },
    icon: { height: '60%', resizeMode: 'contain', width: '60%' },
    title: {
      color: colors.white,
      flexShrink: 1,
      fontFamily: Fonts.semi_bold,
      fontSize: textSize.label,
    },
    arrowBox: { height: 16, width: 16 },
    arrow: { height: '100%', resizeMode: 'contain', tintColor: colors.white, width: '100%' },
    turned: { transform: [{ rotate: '180deg' }] },
    body: {
      borderBottomLeftRadius: CORNER,
      borderBottomRightRadius: CORNER,
      borderColor: colors.skyShade01DM2,
      borderWidth: 1,
      marginTop: -1,
      padding: 10,
    },
  });
