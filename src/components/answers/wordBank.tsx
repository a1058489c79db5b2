import { StyleSheet, View } from 'react-native';

import { space, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { isRightWord, markWords } from '@/marking/blanks';
import { type Paragraph, readBlankText } from '@/marking/questionText';

import { Text } from '../basics';
import type { AnswerKind } from './answerKind';
import { BankBlank } from './BankBlank';
import { BankSheet } from './BankSheet';
import { blankWidth, GapText } from './GapText';

/** A text, what belongs in its blanks, and where the words of its bank lie. */
export type BankAnswer = {
  paragraphs: readonly Paragraph[];
  right: readonly string[];
  bank: readonly string[];
  placed: Readonly<Record<number, string>>;
  /** The blank that takes the next word. */
  selected?: number;
  isBankOpen: boolean;
};

/** Blanks that are filled from a common bank of words, which opens over the foot of the page. */
export const wordBank: AnswerKind<BankAnswer> = {
  begin: ({ qtext, answers }) => ({
    ...readBlankText(qtext),
    bank: answers.map(({ anstext }) => anstext.trim()),
    placed: {},
    isBankOpen: false,
  }),
  isEmpty: ({ right, placed }) => right.length > 0 && Object.keys(placed).length === 0,
  mark: ({ right, placed }) =>
    markWords(
      right,
      right.map((_, blank) => placed[blank]),
    ),
  View: ({ answer, onChange, isLocked, isRevealed, color }) => {
    const minWidth = blankWidth(answer.bank);
    return (
      <View style={styles.page}>
        <GapText
          paragraphs={answer.paragraphs}
          renderBlank={(blank) => {
            const word = answer.placed[blank];
            const right = answer.right[blank] ?? '';
            return (
              <BankBlank
                number={blank + 1}
                word={word}
                minWidth={minWidth}
                isSelected={answer.selected === blank}
                isLocked={isLocked}
                color={color}
                onPress={() => onChange({ ...answer, selected: blank, isBankOpen: true })}
                solution={isRevealed ? { right, isRight: isRightWord(right, word) } : undefined}
              />
            );
          }}
        />
        <Hint />
      </View>
    );
  },
  Foot: ({ answer, onChange, isLocked, color }) => {
    const { selected, placed, right } = answer;
    if (!answer.isBankOpen || isLocked || selected === undefined) return null;
    return (
      <BankSheet
        words={answer.bank}
        placed={Object.values(placed)}
        color={color}
        onClose={() => onChange({ ...answer, isBankOpen: false })}
        onChoose={(word) => {
          const next = { ...placed, [selected]: word };
          const isFull = right.every((_, blank) => next[blank] !== undefined);
          onChange({ ...answer, placed: next, isBankOpen: !isFull });
        }}
      />
    );
  },
};

/** The bank is out of sight until a blank is touched. */
function Hint() {
  const t = useText();
  const { colors } = useTheme();
  return <Text style={[styles.hint, { color: colors.grayShade63 }]}>{t('VEXA_345')}</Text>;
}

const styles = StyleSheet.create({ page: { gap: space.l }, hint: { textAlign: 'center' } });
