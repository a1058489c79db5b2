/*
 * Shows a group's title in bold, with the header role by which screen readers can move from group
 * to group.
 */
import { StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import { textSize } from '@/common/theme';
import { Text } from '@/components/basics';

/** Names a group of tiles. */
export const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: { fontFamily: Fonts.bold, fontSize: textSize.heading },
});
