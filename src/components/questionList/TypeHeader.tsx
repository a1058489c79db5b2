import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { SectionDetail } from '@/common/taskTypes';
import { space, textSize } from '@/common/theme';

import { Text } from '../basics';

type Props = {
  color: string;
  type: Partial<Pick<SectionDetail, 'imageFile' | 'textName'>>;
  /** Before the picture. */
  start?: ReactNode;
  /** After the name. */
  end?: ReactNode;
};

/** The task type of a list. */
export const TypeHeader = ({ color, type: { imageFile, textName }, start, end }: Props) => (
  <View style={[styles.row, start !== undefined && styles.withStart]}>
    {start}
    <Image source={imageFile} resizeMode="contain" style={styles.picture} />
    <Text
      accessibilityRole="header"
      numberOfLines={1}
      style={[styles.name, { color }, end !== undefined && styles.beforeEnd]}
    >
      {textName}
    </Text>
    {end}
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: space.m,
    paddingLeft: space.l,
    paddingRight: space.s,
    paddingTop: space.s,
  },
  /** Buttons have room around their pictures. */
  withStart: { gap: space.s, paddingLeft: space.xs },
  picture: { height: 32, width: 32 },
  name: { flex: 1, fontFamily: Fonts.bold, fontSize: textSize.heading },
  beforeEnd: { marginRight: -space.s },
});
