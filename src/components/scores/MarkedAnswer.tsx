import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import {
  type AnswerPart,
  readAnswerMarkup,
  readDictationMarkup,
  readTranscript,
} from '@/marking/markup';

import { Text } from '../basics';
import { OptionContainer } from '../OptionContainer';

type Props = { markup?: string };

/** What the colour says, for screen readers. */
const labelOf = ({ text, mark }: AnswerPart) => (mark === 'wrong' ? `${text}: wrong` : undefined);

/** Chosen options: green when they are right, red when they are wrong. */
export function AnswerChips({ markup }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.chips}>
      {readAnswerMarkup(markup).map((part, place) =>
        part.mark ? (
          <OptionContainer
            key={place}
            value={part.text}
            label={labelOf(part)}
            backColor={part.mark === 'wrong' ? colors.red : undefined}
          />
        ) : (
          <Text key={place}>{part.text}</Text>
        ),
      )}
    </View>
  );
}

/** The words of blanks, one on each line. */
export function AnswerWords({ markup }: Props) {
  const marks = useStyles(wordStyles);
  return (
    <View>
      {readAnswerMarkup(markup).map((part, place) => (
        <Text
          key={place}
          accessibilityLabel={labelOf(part)}
          style={[styles.word, part.mark && marks[part.mark]]}
        >
          {part.text}
        </Text>
      ))}
    </View>
  );
}

/** What was heard of a student, word for word. */
export function TranscriptText({ markup }: Props) {
  const marks = useStyles(transcriptStyles);
  return (
    <Text style={styles.sentence}>
      {readTranscript(markup).map(({ text, mark = 'correct' }, place) => (
        <Text key={place} style={marks[mark]}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

/** A sentence written from dictation, with the words that are missing in it. */
export function DictationText({ markup }: Props) {
  const marks = useStyles(dictationStyles);
  return (
    <Text style={styles.sentence}>
      {readDictationMarkup(markup).map(({ text, mark }, place) => (
        <Text key={place} style={mark && marks[mark]}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

/** What the colours of a dictation mean. */
export function DictationLegend() {
  const t = useText();
  const marks = useStyles(dictationStyles);
  return (
    <View style={styles.legend}>
      <Text style={[styles.key, marks.correct]}>{t('VEXA_333')}</Text>
      <Text style={[styles.key, marks.missed]}>{t('VEXA_334')}</Text>
      <Text style={[styles.key, marks.wrong]}>{t('VEXA_335')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
  word: { fontSize: textSize.label, lineHeight: 22 },
  sentence: { lineHeight: 26 },
  legend: { columnGap: space.l, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  key: { fontSize: textSize.label, lineHeight: 22 },
});
const wordStyles = (colors: Colors) =>
  StyleSheet.create({
    correct: { color: colors.visibleGreen },
    average: {},
    wrong: { color: colors.red, textDecorationLine: 'underline' },
  });
const transcriptStyles = (colors: Colors) =>
  StyleSheet.create({
    correct: { color: colors.visibleGreen },
    average: {
      color: colors.wrongDictColor,
      textDecorationLine: 'underline',
      textDecorationStyle: 'dotted',
    },
    wrong: { color: colors.red, textDecorationLine: 'underline' },
  });
const dictationStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    correct: { color: dark ? colors.visibleGreen : colors.greenHigh },
    wrong: { color: colors.wrongDictColor },
    missed: { color: dark ? colors.skyShade67 : colors.blue, textDecorationLine: 'underline' },
    slip: { color: colors.wrongDictColor, textDecorationLine: 'underline' },
  });
