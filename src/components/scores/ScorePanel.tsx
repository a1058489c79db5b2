import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';

import { Text } from '../basics';

/** A card of a score screen, under a title that looks like a chosen tab. */
export function ScorePanel({ title, children }: { title: string; children?: ReactNode }) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <View style={styles.tab}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        </View>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    panel: { backgroundColor: colors.whiteDM4, borderRadius: radius.m },
    head: {
      borderBottomColor: colors.lightGrayColorDM1,
      borderBottomWidth: 1,
      flexDirection: 'row',
      paddingHorizontal: space.l,
    },
    tab: { borderBottomColor: colors.themeBlueDM1, borderBottomWidth: 3, paddingVertical: space.m },
    title: { color: colors.themeBlueDM1, fontFamily: Fonts.bold },
    content: { gap: space.m, padding: space.l },
  });
