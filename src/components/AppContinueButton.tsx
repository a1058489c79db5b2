import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, Opacity } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text, Touchable } from './basics';

type Props = {
  /** Six hexadecimal digits: the banner's ground is a light shade of it. */
  color: string;
  title?: string;
  description?: string;
  onPressContinueButton?: () => void;
  onPressCloseButton?: () => void;
  isDisabledMainTouch?: boolean;
  isDisabledCrossIcon?: boolean;
};

/** Offers to continue a list where the student stopped. */
export function AppContinueButton({
  color,
  title,
  description,
  onPressContinueButton,
  onPressCloseButton,
  isDisabledMainTouch = false,
  isDisabledCrossIcon = false,
}: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <View style={[styles.banner, { backgroundColor: `${color}${Opacity[10]}` }]}>
      <Touchable
        disabled={isDisabledMainTouch}
        onPress={onPressContinueButton}
        style={styles.texts}
      >
        <Text style={[styles.lead, { color }]}>{t('VEXA_638')}</Text>
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
      </Touchable>
      <Touchable
        accessibilityLabel="Close"
        disabled={isDisabledCrossIcon}
        onPress={onPressCloseButton}
        style={styles.touch}
      >
        <View style={[styles.circle, { backgroundColor: color }]}>
          <Image source={Images.close} resizeMode="contain" style={styles.cross} />
        </View>
      </Touchable>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    banner: { alignItems: 'center', flexDirection: 'row', marginTop: space.s },
    texts: { flex: 1, paddingLeft: space.l, paddingVertical: space.s },
    lead: { fontFamily: Fonts.bold, fontSize: textSize.small },
    title: { fontFamily: Fonts.semi_bold, fontSize: textSize.label },
    description: { color: colors.grayShade67DM1, fontSize: textSize.small },
    touch: {
      alignItems: 'center',
      height: touchSize,
      justifyContent: 'center',
      marginRight: space.s,
      width: touchSize,
    },
    circle: {
      alignItems: 'center',
      borderRadius: radius.round,
      height: 24,
      justifyContent: 'center',
      width: 24,
    },
    cross: { height: 10, tintColor: colors.white, width: 10 },
  });
