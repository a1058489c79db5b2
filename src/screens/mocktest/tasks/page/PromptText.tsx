import { StyleSheet } from 'react-native';

import type { Colors } from '@/common/palette';
import { useStyles } from '@/common/theme';
import { Text } from '@/components/basics';

/** What the student reads before answering. */
export function PromptText({ children }: { children: string }) {
  const styles = useStyles(myStyles);
  return <Text style={styles.text}>{children}</Text>;
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({ text: { color: colors.blackShade20DM1, flexShrink: 1, lineHeight: 24 } });
