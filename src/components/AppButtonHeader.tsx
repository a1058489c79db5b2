import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { Responsive } from '@/common/responsive';
import { space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';

import { Text } from './basics';
import { IconButton } from './IconButton';

type Props = {
  title?: string;
  /** Background of the bar. */
  color?: string;
  isBack?: boolean;
  /** The back arrow calls `onPressBack` in place of going back. */
  backPressCallback?: boolean;
  onPressBack?: () => void;
  /** The back arrow does nothing. */
  doNotPopThere?: boolean;
  /** Dark on a light bar. */
  isWhiteLabel?: boolean;
  appearedText?: boolean;
  heading?: string;
  isShare?: boolean;
  isCount?: boolean;
  pageCount?: string | number;
  stylesTitle?: StyleProp<TextStyle>;
  isImageVisible?: boolean;
  infoVisible?: boolean;
  /** The one action of the share and info icons. */
  onPress?: () => void;
};

/** The bar at the top of a screen. */
export function AppButtonHeader({
  title = '',
  color,
  isBack = true,
  backPressCallback = false,
  onPressBack = () => {},
  doNotPopThere = false,
  isWhiteLabel = false,
  appearedText = false,
  heading = '',
  isShare = false,
  isCount = false,
  pageCount,
  stylesTitle,
  isImageVisible = true,
  infoVisible = false,
  onPress = () => {},
}: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const navigation = use(NavigationContext);
  const isTitleLast = !isShare && !isCount && !isImageVisible && !infoVisible;
  const ink = isWhiteLabel ? colors.blackDM1 : colors.white;

  function goBack() {
    if (backPressCallback) onPressBack();
    // A second tap while the screen leaves must not take the next one with it.
    else if (!doNotPopThere && navigation?.isFocused()) navigation.goBack();
  }

  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      {isBack && <IconButton image={Images.back_arrow} label="Back" color={ink} onPress={goBack} />}
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[
          styles.title,
          { color: ink },
          !isBack && styles.first,
          isWhiteLabel && styles.largeTitle,
          appearedText && styles.beforeHeading,
        ]}
      >
        {title}
      </Text>
      {appearedText && (
        <Text numberOfLines={2} style={[styles.heading, title !== '' && styles.afterTitle]}>
          {heading}
        </Text>
      )}
      <View style={[styles.gap, isTitleLast && styles.edge]} />
      {isShare && (
        <IconButton
          image={Images.shareWhite}
          label="Share"
          color={colors.white}
          onPress={onPress}
        />
      )}
      {isCount && <Text style={[styles.count, stylesTitle]}>{pageCount}</Text>}
      {isImageVisible && (
        <IconButton image={Images.info} label="Information" color={ink} onPress={onPress} />
      )}
      {infoVisible && (
        <IconButton
          image={Images.information}
          label="Information"
          color={colors.white}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      flexDirection: 'row',
      minHeight: touchSize + space.m,
      paddingHorizontal: space.xs,
      width: '100%',
    },
    title: { flexShrink: 1, fontFamily: Fonts.semi_bold, fontSize: textSize.heading },
    largeTitle: { fontSize: Responsive.font(textSize.title) },
    beforeHeading: { flexShrink: 0, maxWidth: '50%' },
    first: { marginLeft: space.m },
    heading: {
      color: colors.white,
      flexShrink: 1,
      fontFamily: Fonts.medium,
      fontSize: textSize.label,
    },
    afterTitle: { marginLeft: space.s },
    gap: { flexGrow: 1 },
    /** A long title ends where the page below does. */
    edge: { minWidth: space.m },
    count: {
      color: colors.white,
      fontFamily: Fonts.medium,
      fontSize: textSize.label,
      marginLeft: space.s,
      marginRight: space.m,
    },
  });
