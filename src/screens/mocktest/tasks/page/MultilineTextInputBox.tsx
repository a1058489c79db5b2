import type { ComponentProps } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { useTheme } from '@/common/theme';
import { AnswerBox } from '@/components/answers/AnswerBox';
import { useText } from '@/localisation';

type Props = Pick<ComponentProps<typeof AnswerBox>, 'draft' | 'multiline'>;

/** Where an answer is written in a test: as much as the student likes, and nothing can be pasted. */
export function MultilineTextInputBox({ draft, multiline = true }: Props) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AnswerBox
      draft={draft}
      multiline={multiline}
      returnKeyType={multiline ? 'next' : 'done'}
      contextMenuHidden
      // English letters alone, and no suggestions.
      keyboardType={Platform.select({ android: 'visible-password', default: 'ascii-capable' })}
      placeHolder={t('VEXA_427')}
      placeholderTextColor={colors.themeGrayDM1}
      container={[styles.box, !multiline && styles.line]}
    />
  );
}

/** It hangs on the strip with the clock. */
const styles = StyleSheet.create({
  box: { borderTopLeftRadius: 0, borderTopRightRadius: 0, borderTopWidth: 0, marginTop: 0 },
  line: { height: 90 },
});
