import { Platform, StyleSheet } from 'react-native';

import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useText } from '@/localisation';

import { TextInput } from '../basics';
import { RightWord, type Solution, useSolutionColor } from './RightWord';

type Props = {
  /** From 1, as screen readers count it. */
  number: number;
  word: string;
  onType(word: string): void;
  /** The most characters that it takes. */
  limit?: number;
  isLocked: boolean;
  solution?: Solution;
};

/** A blank to type in. The keyboard helps with nothing, as in the exam. */
export function TypedBlank({ number, word, onType, limit = Infinity, isLocked, solution }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const color = useSolutionColor(solution);
  return (
    <>
      <TextInput
        accessibilityLabel={`${number}`}
        value={word}
        onChangeText={(typed) =>
          typed.length > limit ? showToast(t('VEXA_582'), true) : onType(typed)
        }
        editable={!isLocked}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        // Those that make no suggestions.
        keyboardType={Platform.select({ android: 'visible-password', ios: 'email-address' })}
        returnKeyType="done"
        style={[styles.blank, color !== undefined && { borderColor: color, color }]}
      />
      <RightWord solution={solution} />
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    blank: {
      borderColor: colors.grayShadeB2DM1,
      borderRadius: radius.s,
      borderWidth: 1,
      flex: 0,
      flexBasis: 'auto',
      minHeight: 36,
      paddingHorizontal: space.s,
      paddingVertical: 0,
      width: 120,
    },
  });
