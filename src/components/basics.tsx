import {
  Children,
  type ComponentProps,
  type ComponentRef,
  createContext,
  type ReactNode,
  type Ref,
  use,
} from 'react';
import {
  FlatList as NativeFlatList,
  type FlatListProps,
  Platform,
  Pressable,
  type PressableProps,
  ScrollView as NativeScrollView,
  type StyleProp,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
  type View,
  type ViewStyle,
} from 'react-native';

import { withDirection } from '@/common/direction';
import { Fonts, withLetters } from '@/common/fonts';
import { type Colors, Opacity } from '@/common/palette';
import { space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';

/*
 * What every screen is drawn with, in place of the toolkit's own: texts keep their size whatever the
 * system's font size, touchables dim while pressed, and nothing bounces at its ends.
 */

/** What stands around a text within another one. */
const TextAround = createContext<string | undefined>(undefined);
const plainParts = (children: ReactNode) =>
  Children.toArray(children)
    .filter((part) => typeof part === 'string')
    .join('');

/** Text within text looks like the text around it. */
export function Text({ style, children, ...props }: TextProps) {
  const styles = useStyles(myStyles);
  const around = use(TextAround);
  return (
    <NativeText
      allowFontScaling={false}
      {...props}
      style={withLetters(children, [around === undefined && styles.text, style])}
    >
      {typeof children === 'string' ? (
        withDirection(children, around)
      ) : (
        <TextAround value={`${around ?? ''}${plainParts(children)}`}>{children}</TextAround>
      )}
    </NativeText>
  );
}

/** Text that the student types, drawn like the others. The box around it is the caller's. */
export function TextInput({
  style,
  placeholder,
  multiline,
  // With a keyboard that makes no suggestions, Android would take the return key for the end of the text.
  returnKeyType = multiline && Platform.OS === 'android' ? 'none' : undefined,
  ...props
}: TextInputProps & { ref?: Ref<ComponentRef<typeof NativeTextInput>> }) {
  const styles = useStyles(myStyles);
  const { colors, dark } = useTheme();
  return (
    <NativeTextInput
      allowFontScaling={false}
      cursorColor={colors.blackDM1}
      selectionHandleColor={colors.blackDM1}
      // iOS takes its cursor from it, Android would hide the selected text behind it.
      selectionColor={`${colors.blackDM1}${Opacity[Platform.OS === 'android' ? 30 : 100]}`}
      keyboardAppearance={dark ? 'dark' : 'light'}
      placeholderTextColor={dark ? colors.grayShadeB2DM1 : colors.grayShade63}
      underlineColorAndroid="transparent"
      {...props}
      multiline={multiline}
      returnKeyType={returnKeyType}
      placeholder={placeholder}
      // The hint alone decides: another font while the student writes would disturb their keyboard.
      style={withLetters(placeholder, [styles.input, style])}
    />
  );
}

type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
};

/** Give it an accessibilityLabel when it holds no text. */
export function Touchable({ style, ...props }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    />
  );
}

const still = { bounces: false, overScrollMode: 'never' } as const;

export const ScrollView = (props: ComponentProps<typeof NativeScrollView>) => (
  <NativeScrollView {...still} {...props} />
);

/** A row is drawn again when it changes, or what `renderItem` uses beside it: not with every other row. */
export const FlatList = <Row,>(
  props: FlatListProps<Row> & { ref?: Ref<ComponentRef<typeof NativeFlatList<Row>>> },
) => <NativeFlatList strictMode {...still} {...props} />;

const pressedStyle = { opacity: 0.7 };
const myStyles = (colors: Colors) =>
  StyleSheet.create({
    text: { color: colors.blackDM1, fontFamily: Fonts.regular, fontSize: textSize.body },
    input: {
      color: colors.blackDM1,
      flex: 1,
      fontFamily: Fonts.medium,
      fontSize: textSize.body,
      minHeight: touchSize,
      minWidth: 0, // browsers would not let it shrink
      outlineStyle: 'solid', // theirs would stay without it
      outlineWidth: 0,
      paddingVertical: space.s,
    },
  });
