import { useLayoutEffect, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { type Colors, Opacity } from '@/common/palette';
import { radius, space, useStyles, useTheme } from '@/common/theme';
import { getCount } from '@/marking/wordCount';

import { TextInput } from '../basics';

type Props = Omit<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'style'> & {
  value: string;
  /** Hears the words, too. A text that does not come back as `value` is undone. */
  onChangeText(text: string, words: number): void;
  placeHolder?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Style of the box. */
  container?: StyleProp<ViewStyle>;
};

/** How many characters follow a change. Of two equal letters, the second is the new one. */
function countBehind(before: string, typed: string): number {
  const shorter = Math.min(before.length, typed.length);
  let start = 0;
  while (start < shorter && before[start] === typed[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === typed.at(-1 - end)) end++;
  return end;
}

/** The return key begins a paragraph: an empty line comes with it. */
function breakParagraph(before: string, text: string, behindCursor: number): string {
  const cursor = text.length - behindCursor;
  const isReturn = text.length === before.length + 1 && text[cursor - 1] === '\n';
  return isReturn ? `${text.slice(0, cursor)}\n${text.slice(cursor)}` : text;
}

/** The box for answers of several lines. The keyboard helps with nothing, as in the exam. */
export function ParagraphTextInput({
  value,
  onChangeText,
  placeHolder = '',
  textColor,
  textStyle,
  container,
  editable = true,
  returnKeyType = 'next',
  onSelectionChange,
  ...props
}: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const breaksLines = returnKeyType === 'next';
  const shown = useRef(value);
  const correction = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [cursor, setCursor] = useState<number>();
  useLayoutEffect(() => {
    shown.current = value;
  });

  function change(typed: string) {
    const behindCursor = countBehind(value, typed);
    const text = breaksLines ? breakParagraph(value, typed, behindCursor) : typed;
    setCursor(undefined);
    onChangeText(text, getCount(text));
    // A text that is put right takes the cursor to its end: bring it back, unless more has been typed since.
    clearTimeout(correction.current);
    correction.current = setTimeout(() => {
      if (shown.current !== typed) setCursor(shown.current.length - behindCursor);
    });
  }

  return (
    <View style={[styles.box, container]} pointerEvents={editable ? 'auto' : 'none'}>
      <TextInput
        accessibilityLabel={placeHolder}
        multiline
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        // The only one on Android that makes no suggestions.
        keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
        cursorColor={colors.themeDarkBlueDM1}
        selectionHandleColor={colors.themeDarkBlueDM1}
        selectionColor={`${colors.themeDarkBlueDM1}${Opacity[Platform.OS === 'android' ? 30 : 100]}`}
        {...props}
        editable={editable}
        returnKeyType={breaksLines ? undefined : returnKeyType}
        submitBehavior={breaksLines ? 'newline' : 'blurAndSubmit'}
        placeholder={placeHolder}
        value={value}
        onChangeText={change}
        selection={cursor === undefined ? undefined : { start: cursor, end: cursor }}
        onSelectionChange={(event) => {
          setCursor(undefined);
          onSelectionChange?.(event);
        }}
        style={[styles.text, textColor !== undefined && { color: textColor }, textStyle]}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    box: {
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      height: 200,
      marginTop: space.l,
    },
    text: {
      color: colors.blackShade20DM1,
      lineHeight: 20,
      padding: space.m,
      textAlignVertical: 'top',
    },
  });
