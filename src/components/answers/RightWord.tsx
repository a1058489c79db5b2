import { StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { useStyles, useTheme } from '@/common/theme';

import { Text } from '../basics';

/** What belongs in a blank, and whether it stands there. */
export type Solution = { right: string; isRight: boolean };

/** The colour of a blank whose solution shows. */
export function useSolutionColor(solution: Solution | undefined): string | undefined {
  const { colors } = useTheme();
  return solution && (solution.isRight ? colors.visibleGreen : colors.red);
}

/** Stands behind a blank that is not filled rightly, for who wants to see the answer. */
export function RightWord({ solution }: { solution?: Solution }) {
  const styles = useStyles(myStyles);
  if (!solution || solution.isRight) return null;
  return <Text style={styles.word}>{solution.right}</Text>;
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    word: {
      color: colors.red,
      fontFamily: Fonts.bold,
      maxWidth: '100%',
      textDecorationLine: 'underline',
    },
  });
