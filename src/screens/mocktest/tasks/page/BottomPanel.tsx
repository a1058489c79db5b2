import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import { AppShadow } from '@/components/AppShadow';

/** Lies under a task, down to the lower edge of the phone. */
export function BottomPanel({ children }: { children: ReactNode }) {
  const styles = useStyles(myStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <AppShadow>
      <View style={[styles.panel, { paddingBottom: Math.max(bottom, space.m) }]}>{children}</View>
    </AppShadow>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    panel: { backgroundColor: colors.whiteDM2, gap: space.m, padding: space.m },
  });
