import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/common';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { TextInput, Touchable } from '@/components/basics';
import { useText } from '@/localisation';

type Props = {
  value: string;
  onChangeText(text: string): void;
  onSubmit(): void;
  placeholder: string;
};

export function SearchBar({ value, onChangeText, onSubmit, placeholder }: Props) {
  const styles = useStyles(myStyles);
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
        <Touchable accessibilityLabel="Clear" onPress={() => onChangeText('')} style={styles.touch}>
          <Image source={Images.cancel} resizeMode="contain" style={styles.clear} />
        </Touchable>
      )}
      <Touchable
        accessibilityLabel={t('VEXA_201')}
        onPress={onSubmit}
        style={[styles.touch, styles.search]}
      >
        <Image source={Images.search} resizeMode="contain" style={styles.icon} />
      </Touchable>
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
    touch: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: touchSize,
      width: touchSize,
    },
    clear: { height: 18, tintColor: colors.themeGrayDM1, width: 18 },
    search: { backgroundColor: colors.skyShade01DM2 },
    icon: { height: 20, tintColor: colors.white, width: 20 },
  });
