import type { ComponentProps } from 'react';

import { Fonts } from '@/common/fonts';
import { useTheme } from '@/common/theme';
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

/** "Word Count: 42" */
export function WordCount({ draft, color }: { draft: Draft; color: string }) {
  const t = useText();
  const { colors } = useTheme();
  const words = getCount(useDraft(draft));
  return (
    <Text
      style={{
        color: colors.grayShade63,
        fontFamily: Fonts.bold,
        fontVariant: ['tabular-nums'],
      }}
    >
      {withValue(t('VEXA_371'), '')}
      <Text style={{ color }}>{words}</Text>
    </Text>
  );
}
