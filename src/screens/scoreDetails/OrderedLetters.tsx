import { StyleSheet, View } from 'react-native';

import { space, useTheme } from '@/common/theme';
import { OptionContainer } from '@/components/OptionContainer';

type Props = {
  letters: readonly string[];
  color?: string;
  /** Whether two neighbours belong together, from the first two on. */
  pairs?: readonly boolean[];
};

/** One row, however narrow the screen. A bar joins each pair, above and below in turn. */
export function OrderedLetters({ letters, color, pairs = [] }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {letters.map((letter, at) => (
        <View key={at} style={[styles.letter, pairs.length > 0 && styles.joined]}>
          <OptionContainer value={letter} backColor={color} />
          {at < pairs.length && (
            <View
              accessible
              accessibilityLabel={`${letter}${letters[at + 1]}: ${pairs[at] ? 'right' : 'wrong'}`}
              style={[
                styles.bar,
                at % 2 ? styles.below : styles.above,
                { backgroundColor: pairs[at] ? colors.themeGreen : colors.red },
              ]}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  letter: { flexDirection: 'row', flexShrink: 1 },
  joined: { paddingVertical: space.m },
  // As wide as two letters, without the gap behind the second.
  bar: { height: 3, left: 0, marginRight: space.s, position: 'absolute', right: '-100%' },
  above: { top: 0 },
  below: { bottom: 0 },
});
