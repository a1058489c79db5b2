import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import type { Paragraph, TextBlank, TextWord } from '@/marking/questionText';

import { Text } from '../basics';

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
              <Fragment key={`blank ${part.blank}`}>{renderBlank(part.blank)}</Fragment>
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
    word: { color: colors.blackShade20DM1, lineHeight: 28 },
  });
