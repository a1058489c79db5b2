import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type Colors, Opacity } from '@/common/palette';
import { useStyles } from '@/common/theme';

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A soft shadow around its content. Give it the corner radius of the content. */
export function AppShadow({ style, children }: Props) {
  const styles = useStyles(myStyles);
  return <View style={[styles.shadow, style]}>{children}</View>;
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({ shadow: { boxShadow: `0 0 5px ${colors.blackDM1}${Opacity[30]}` } });
