import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { TextInput } from '../basics';
import { IconButton } from '../IconButton';
import type { BlockProps } from './useQuestionList';

/** Searches within the list. What is typed counts when it is sent off; in practice an emptied box counts at once. */
export function SearchQuestion({ color, list }: BlockProps) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const applied = list.state.searchQuestion;
  const [typed, setTyped] = useState({ text: applied, over: applied });
  // The list's own search wins when it changes: by a reset, or by a list that is continued.
  const text = typed.over === applied ? typed.text : applied;

  function apply(searchQuestion: string) {
    if (searchQuestion === applied) return;
    Keyboard.dismiss();
    void list.change({ searchQuestion });
  }
  function type(next: string) {
    setTyped({ text: next, over: applied });
    if (next === '' && !list.isMp3) apply(next);
  }

  return (
    <View style={styles.row}>
      <TextInput
        value={text}
        onChangeText={type}
        onSubmitEditing={() => apply(text)}
        editable={list.isMp3 || !list.isLoading}
        placeholder={t('VEXA_354')}
        accessibilityLabel={t('VEXA_354')}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.field}
      />
      <IconButton
        image={Images.search}
        label={t('VEXA_201')}
        color={colors.white}
        size={20}
        disabled={list.isLoading}
        onPress={() => apply(text)}
        style={[styles.button, { backgroundColor: color }]}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: space.s,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
    field: {
      backgroundColor: colors.whiteDM4,
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.s,
      borderWidth: 1,
      fontSize: textSize.label,
      paddingHorizontal: space.s,
    },
    button: { borderRadius: radius.s },
  });
