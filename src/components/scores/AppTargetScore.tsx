import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { AppShadow } from '../AppShadow';
import { Text, Touchable } from '../basics';

type Props = {
  target?: number | string;
  title?: string;
  color: string;
  customStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  isDisabled?: boolean;
};

/** The score that a student aims at, pinned to the upper right corner of what it stands in. */
export function AppTargetScore({
  target = '',
  title = '',
  color,
  customStyle,
  onPress,
  isDisabled = true,
}: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  return (
    <AppShadow style={[styles.shape, styles.place, customStyle]}>
      <Touchable
        disabled={isDisabled}
        accessibilityRole={isDisabled ? 'text' : 'button'}
        onPress={onPress}
        style={[styles.shape, styles.card]}
      >
        <Text style={[styles.title, { color }]}>{title || t('VEXA_148')}</Text>
        <Text style={[styles.target, { color }]}>{target}</Text>
      </Touchable>
    </AppShadow>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    place: { position: 'absolute', right: 20, top: 20 },
    shape: {
      borderBottomLeftRadius: 45,
      borderBottomRightRadius: 45,
      borderTopLeftRadius: radius.s,
      borderTopRightRadius: radius.s,
    },
    card: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM1,
      gap: space.xs,
      maxWidth: 120,
      minWidth: 90,
      paddingBottom: space.l,
      paddingHorizontal: space.m,
      paddingTop: space.m,
    },
    title: { fontFamily: Fonts.bold, fontSize: textSize.small, textAlign: 'center' },
    target: { fontFamily: Fonts.bold, fontSize: textSize.title, textAlign: 'center' },
  });
