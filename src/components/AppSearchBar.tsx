import { type ComponentProps, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';

import { TextInput } from './basics';
import { IconButton } from './IconButton';

type Props = {
  onChangeText?: (text: string) => void;
  placeholder?: string;
  searchBarView?: StyleProp<ViewStyle>;
  /** Reaches the text field. */
  ref?: ComponentProps<typeof TextInput>['ref'];
};

export function AppSearchBar({
  onChangeText = () => {},
  placeholder = '',
  searchBarView,
  ref,
}: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const [text, setText] = useState('');
  const [focused, setFocused] = useState(false);

  function change(next: string) {
    setText(next);
    onChangeText(next);
  }

  return (
    <View style={[styles.bar, focused && styles.focused, searchBarView]}>
      <Image source={Images.search} resizeMode="contain" style={styles.icon} />
      <TextInput
        ref={ref}
        value={text}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.themeGrayDM1}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.field}
      />
      {text !== '' && (
        <IconButton
          image={Images.cancel}
          label="Clear"
          color={colors.themeGrayDM1}
          size={20}
          onPress={() => change('')}
        />
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM4,
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      flexDirection: 'row',
      paddingLeft: space.m,
    },
    focused: { borderColor: colors.skyShade01DM2 },
    icon: { height: 20, tintColor: colors.themeGrayDM1, width: 20 },
    field: { fontSize: textSize.label, paddingHorizontal: space.s },
  });
