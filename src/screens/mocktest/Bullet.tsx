import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import { space } from '@/common/theme';
import { Text } from '@/components/basics';

const LINE = 24;

/** One thing to know before or after a test. */
export const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={Images.dotGrey} style={styles.dot} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  dot: { height: space.s, marginTop: (LINE - space.s) / 2, width: space.s },
  text: { flex: 1, lineHeight: LINE },
});
