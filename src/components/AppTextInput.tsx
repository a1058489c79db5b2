import { type ComponentProps, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { capitalizeWordFirstCharacter } from '@/common/utility/text';
import { useText } from '@/localisation';

import { Text, TextInput, Touchable } from './basics';

type Props = Omit<TextInputProps, 'placeholder' | 'style'> & {
  /** The label above the box. */
  text?: string;
  placeHolder?: string;
  textColor?: string;
  /** Of the SHOW/HIDE toggle. */
  showColor?: string;
  imageView?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainer?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Reaches the text field, to move the focus. */
  reference?: ComponentProps<typeof TextInput>['ref'];
};

/** The labelled text field of the forms. One for a password can show what is typed. */
export function AppTextInput({
  text = '',
  placeHolder = '',
  textColor,
  showColor,
  imageView,
  containerStyle,
  inputContainer,
  textStyle,
  reference,
  secureTextEntry = false,
  keyboardType,
  onFocus,
  onBlur,
  ...props
}: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const [isHidden, setHidden] = useState(secureTextEntry);
  const [isFocused, setFocused] = useState(false);
  const placeholder = capitalizeWordFirstCharacter(placeHolder);

  return (
    <View style={containerStyle}>
      {text !== '' && <Text style={styles.label}>{text}</Text>}
      <View
        style={[
          styles.box,
          isFocused && styles.focused,
          props.editable === false && styles.fixed,
          inputContainer,
        ]}
      >
        <TextInput
          accessibilityLabel={text || placeholder}
          returnKeyType="next"
          blurOnSubmit={false}
          {...props}
          ref={reference}
          placeholder={placeholder}
          secureTextEntry={isHidden}
          keyboardType={keyboardType ?? 'default'}
          autoCapitalize="none"
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, textColor !== undefined && { color: textColor }, textStyle]}
        />
        {secureTextEntry && (
          <Touchable onPress={() => setHidden(!isHidden)} style={[styles.toggle, imageView]}>
            <Text style={[styles.toggleText, { color: showColor ?? colors.darkBlueDM1 }]}>
              {t(isHidden ? 'VEXA_379' : 'VEXA_380')}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    label: {
      color: colors.grayShadeB2DM1,
      fontFamily: Fonts.medium,
      fontSize: textSize.label,
      marginBottom: space.s,
    },
    box: {
      alignItems: 'center',
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      flexDirection: 'row',
    },
    focused: { borderColor: colors.skyShade01DM2 },
    fixed: { opacity: 0.6 },
    input: { paddingHorizontal: space.l },
    toggle: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: touchSize,
      minWidth: touchSize,
      paddingHorizontal: space.m,
    },
    toggleText: { fontFamily: Fonts.semi_bold, fontSize: textSize.small },
  });
