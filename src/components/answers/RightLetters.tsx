import { StyleSheet, View } from 'react-native';

import { space } from '@/common/theme';

import { OptionContainer } from '../OptionContainer';
import type { Choice } from './choices';

/** The letters of the right options: side by side, or below one another. */
export const RightLetters = ({
  options = [],
  isInRow,
}: Partial<Choice> & { isInRow?: boolean }) => (
  <View style={[styles.letters, isInRow && styles.row]}>
    {options
      .filter(({ isRight }) => isRight)
      .map(({ letter }) => (
        <OptionContainer key={letter} value={letter} />
      ))}
  </View>
);

const styles = StyleSheet.create({
  letters: { gap: space.s },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
});
