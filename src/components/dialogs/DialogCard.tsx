import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';

/** The face of a centred dialog, for within `AppModal`. */
export function DialogCard({ children }: { children: ReactNode }) {
  const styles = useStyles(myStyles);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.card, { marginBottom: bottom + space.l, marginTop: top + space.l }]}>
      {children}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      backgroundColor: colors.whiteDM2,
      borderRadius: radius.l,
      boxShadow: '0 8px 32px rgba(0, 0, 0, 0.2)',
      flexShrink: 1,
      maxWidth: 400,
      paddingVertical: space.xl,
      width: '88%',
    },
  });
