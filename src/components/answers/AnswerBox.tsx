import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { useStyles } from '@/common/theme';
import { showToast } from '@/common/toast';
import { removeEmojis, withValue } from '@/common/utility/text';
import { useText } from '@/localisation';
import { getCount } from '@/marking/wordCount';

import { Text } from '../basics';
import { type Draft, useDraft } from './draft';
import { ParagraphTextInput } from './ParagraphTextInput';

type Props = Omit<ComponentProps<typeof ParagraphTextInput>, 'value' | 'onChangeText'> & {
  draft: Draft;
  /** The most words that are taken. */
  wordLimit?: number;
  /** From now on the text stays as it is. */
  isTimeOver?: boolean;
};

/** Where a student writes an answer. */
export function AnswerBox({ draft, wordLimit = Infinity, isTimeOver = false, ...props }: Props) {
  const t = useText();
  const written = useDraft(draft);
  function write(typed: string) {
    if (isTimeOver) return;
    const text = removeEmojis(typed);
    if (getCount(text) > wordLimit) showToast(t('VEXA_582'), true);
    else draft.set(text);
  }
  return <ParagraphTextInput {...props} value={written} onChangeText={write} />;
}

/** "Word Count: 42", with room for three digits from the start: the row around it never breaks anew while one types. */
export function WordCount({ draft, color }: { draft: Draft; color: string }) {
  const t = useText();
  const styles = useStyles(myStyles);
  const label = withValue(t('VEXA_371'), '');
  const words = getCount(useDraft(draft));
  return (
    <View>
      <Text aria-hidden style={[styles.count, styles.room]}>{`${label}000`}</Text>
      <Text style={[styles.count, StyleSheet.absoluteFill]}>
        {label}
        <Text style={{ color }}>{words}</Text>
      </Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    count: { color: colors.grayShade63, fontFamily: Fonts.bold, fontVariant: ['tabular-nums'] },
    room: { opacity: 0 },
  });
