import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import type { Paragraph, TextBlank, TextWord } from '@/marking/questionText';

import { Text } from '../basics';

/** Fits the narrowest phone. */
const WIDEST = 240;

/** All blanks of a text have room for its longest word: what is chosen moves nothing, and none gives it away. */
export const blankWidth = (words: readonly string[]): number =>
  Math.min(WIDEST, 18 + 8 * Math.max(0, ...words.map(({ length }) => length)));

type Props<Part> = {
  paragraphs: readonly Paragraph<Part>[];
  /** A word that is more than text; nothing for the others. */
  renderWord?(word: TextWord): ReactNode;
  renderBlank?(blank: number): ReactNode;
};

/** A text that breaks between its words, with something in its gaps. */
export function GapText<Part extends TextWord | TextBlank>({
  paragraphs,
  renderWord = () => undefined,
  renderBlank = () => undefined,
}: Props<Part>) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.text}>
      {paragraphs.map((paragraph, at) => (
        <View key={at} style={styles.paragraph}>
          {paragraph.map((part) =>
            'blank' in part ? (
              // What belongs there stays beside it.
              <View key={`blank ${part.blank}`} style={styles.blank}>
                {renderBlank(part.blank)}
              </View>
            ) : (
              <Fragment key={part.place}>
                {renderWord(part) ?? <Text style={styles.word}>{part.text}</Text>}
              </Fragment>
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    text: { gap: space.l },
    paragraph: {
      alignItems: 'center',
      columnGap: space.xs,
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: space.xs,
    },
    blank: {
      alignItems: 'center',
      columnGap: space.xs,
      flexDirection: 'row',
      flexWrap: 'wrap',
      maxWidth: '100%',
    },
    word: { color: colors.blackShade20DM1, lineHeight: 28, maxWidth: '100%' },
  });
