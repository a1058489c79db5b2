import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { TextInput } from '@/components/basics';
import { IconButton } from '@/components/IconButton';
import { useText } from '@/localisation';

type Props = {
  value: string;
  onChangeText(text: string): void;
  onSubmit(): void;
  placeholder: string;
};

export function SearchBar({ value, onChangeText, onSubmit, placeholder }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.bar, focused && styles.focused]}>
      <TextInput
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.field}
      />
      {value !== '' && (
        <IconButton
          image={Images.cancel}
          label="Clear"
          color={colors.themeGrayDM1}
          size={18}
          onPress={() => onChangeText('')}
        />
      )}
      <IconButton
        image={Images.search}
        label={t('VEXA_201')}
        color={colors.white}
        size={20}
        onPress={onSubmit}
        style={styles.search}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      backgroundColor: colors.whiteDM4,
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      flexDirection: 'row',
      margin: space.l,
      overflow: 'hidden',
    },
    focused: { borderColor: colors.skyShade01DM2 },
    field: { fontSize: textSize.label, paddingHorizontal: space.m },
    search: { backgroundColor: colors.skyShade01DM2 },
  });
