import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { type Colors, Opacity } from '@/common/palette';
import { space, useStyles } from '@/common/theme';

type Props = { children?: ReactNode; inputContainerStyle?: StyleProp<ViewStyle> };

/** The rounded panel of the sign-in pages, around a label, an input and a button. */
export function AppWhiteLabelInputContainer({ children, inputContainerStyle }: Props) {
  const styles = useStyles(myStyles);
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.frame, inputContainerStyle]}>
      <View style={[styles.panel, { width: Math.min(width / 1.1, 480) }]}>{children}</View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    frame: {
      alignSelf: 'center',
      backgroundColor: colors.grayShadeDM1,
      borderColor: colors.grayShadeDM1,
      borderRadius: 30,
      borderWidth: StyleSheet.hairlineWidth,
      boxShadow: `0 4px 16px ${colors.black}${Opacity[10]}`,
      marginVertical: space.l,
      overflow: 'hidden',
    },
    panel: { backgroundColor: colors.whiteDM3, padding: 20 },
  });
