import { Pressable, StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';

import { Text } from '../basics';
import { RightWord, type Solution, useSolutionColor } from './RightWord';
import { useInSight } from './useInSight';

type Props = {
  /** From 1, as screen readers count it. */
  number: number;
  word?: string;
  minWidth: number;
  isSelected: boolean;
  isLocked: boolean;
  color: string;
  onPress(): void;
  solution?: Solution;
};

/** A blank that is filled from the bank of words. */
export function BankBlank({ number, word = '', minWidth, onPress, solution, ...state }: Props) {
  const styles = useStyles(myStyles);
  const { view, bringIntoSight } = useInSight();
  const marked = useSolutionColor(solution);
  const borderColor = marked ?? (state.isSelected ? state.color : undefined);
  return (
    <>
      <Pressable
        ref={view}
        accessibilityRole="button"
        accessibilityLabel={`${number}: ${word}`}
        aria-selected={state.isSelected}
        disabled={state.isLocked}
        onPress={() => {
          onPress();
          bringIntoSight();
        }}
        style={[styles.blank, { minWidth }, borderColor !== undefined && { borderColor }]}
      >
        <Text numberOfLines={1} style={[styles.word, marked !== undefined && { color: marked }]}>
          {word}
        </Text>
      </Pressable>
      <RightWord solution={solution} />
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    blank: {
      alignItems: 'center',
      borderColor: colors.grayBorderColorDM1,
      borderRadius: radius.s,
      borderWidth: 1,
      height: 36,
      justifyContent: 'center',
      maxWidth: '100%',
      paddingHorizontal: space.xs,
    },
    word: { color: colors.blackDM1, fontFamily: Fonts.bold },
  });
