import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { useLowWindow } from '@/common/responsive';
import { space, textSize, useStyles } from '@/common/theme';
import { Text } from '@/components/basics';
import { IndicatorScrollView } from '@/components/IndicatorScrollView';

/** The page of a task: what it asks for, and what belongs to it. */
export function TaskScroller({
  instruction,
  children,
}: {
  instruction: string;
  children: ReactNode;
}) {
  const styles = useStyles(myStyles);
  const { isLow } = useLowWindow();
  return (
    <IndicatorScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <Text style={[styles.instruction, isLow && styles.small]}>{instruction}</Text>
      {children}
    </IndicatorScrollView>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: {
      alignSelf: 'center',
      gap: space.l,
      maxWidth: 760,
      padding: space.l,
      width: '100%',
    },
    instruction: { color: colors.grayShade63, fontFamily: Fonts.bold, lineHeight: 22 },
    small: { fontSize: textSize.label, lineHeight: 20 },
  });
