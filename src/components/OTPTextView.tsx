import { useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Fonts } from '@/common/fonts';
import { radius, space, textSize, touchSize, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { Text, TextInput } from './basics';

type Props = {
  inputCount?: number;
  defaultValue?: string;
  /** Hears the whole code after every change. */
  handleTextChange?: (code: string) => void;
  keyboardType?: KeyboardTypeOptions;
  autoFocus?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of each box. */
  textInputStyle?: StyleProp<ViewStyle>;
  /** Line of the box that is next. */
  tintColor?: string;
  /** Line of the others. */
  offTintColor?: string;
  accessibilityLabel?: string;
};

/**
 * A row of boxes for a one-time code. One unseen field lies over them all, so the code can be pasted, filled in
 * by the phone and corrected like any text.
 */
export function OTPTextView({
  inputCount = 4,
  defaultValue = '',
  handleTextChange,
  keyboardType = 'numeric',
  autoFocus = false,
  containerStyle,
  textInputStyle,
  tintColor,
  offTintColor,
  accessibilityLabel,
}: Props) {
  const { colors } = useTheme();
  const t = useText();
  const [code, setCode] = useState(defaultValue.slice(0, inputCount));
  const [isFocused, setFocused] = useState(false);
  const next = Math.min(code.length, inputCount - 1);

  function change(typed: string) {
    const changed = fit(typed, code, inputCount);
    if (changed === code) return;
    setCode(changed);
    handleTextChange?.(changed);
  }

  return (
    <View style={[styles.row, containerStyle]}>
      {Array.from({ length: inputCount }, (_, position) => (
        <View
          key={position}
          style={[
            styles.box,
            {
              borderColor:
                isFocused && position === next
                  ? (tintColor ?? colors.skyShade01DM2)
                  : (offTintColor ?? colors.lightGrayColorDM1),
            },
            textInputStyle,
          ]}
        >
          <Text style={styles.character}>{code[position]}</Text>
        </View>
      ))}
      <TextInput
        accessibilityLabel={accessibilityLabel ?? t('VEXA_219')}
        autoCapitalize="none"
        autoComplete="one-time-code"
        autoCorrect={false}
        autoFocus={autoFocus}
        caretHidden
        keyboardType={keyboardType}
        onBlur={() => setFocused(false)}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        style={styles.field}
        value={code}
      />
    </View>
  );
}

/** What the boxes hold after a change: a pasted code replaces what was there, a key too many is dropped. */
function fit(typed: string, before: string, count: number): string {
  const characters = typed.replace(/\s/g, '');
  const isWholeCode = characters.length - before.length >= count;
  return isWholeCode ? characters.slice(-count) : characters.slice(0, count);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s, justifyContent: 'center' },
  box: {
    alignItems: 'center',
    borderRadius: radius.s,
    borderWidth: 2,
    flex: 1,
    height: touchSize,
    justifyContent: 'center',
    maxWidth: touchSize,
  },
  character: { fontFamily: Fonts.semi_bold, fontSize: textSize.heading },
  // Its letters are too small to be hit, so that a tap always sets the cursor behind the last one.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    fontSize: 1,
    lineHeight: touchSize,
  },
});
