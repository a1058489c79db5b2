import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { space, textSize } from '@/common/theme';
import { Text } from '@/components/basics';

import { ProgressBar } from './ProgressBar';

type Props = {
  moduleName: string;
  color: string;
  /** Out of 90. */
  score?: number;
};

/** The score of a task. */
export const ModuleNameAndPercentage = ({ moduleName, color, score }: Props) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <Text style={styles.name}>{moduleName}</Text>
      <Text style={[styles.score, { color }]}>
        {score !== undefined && Math.round(Math.max(0, score))}
      </Text>
    </View>
    <ProgressBar name={moduleName} color={color} width={((score ?? 0) / 90) * 100} />
  </View>
);

const styles = StyleSheet.create({
  row: { gap: space.xs },
  line: { flexDirection: 'row', gap: space.m, justifyContent: 'space-between' },
  name: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: textSize.label },
  score: { fontFamily: Fonts.bold, fontSize: textSize.label },
});
