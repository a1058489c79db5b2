import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useText } from '@/localisation';

import { AppModal } from '../../AppModal';
import { Text, TextInput } from '../../basics';
import { IconButton } from '../../IconButton';
import { DialogButton } from '../../dialogs/DialogButton';

type Props = {
  /** As it is stored; empty without one. */
  note?: string;
  /** What was typed before, but not stored. */
  draft?: string;
  color: string;
  onChangeDraft?(text: string): void;
  onPressSave(text: string): unknown;
  onPressDelete(): unknown;
  /** The back key, or a tap beside it: what was typed waits there. */
  onRequestClose(): void;
  /** The cross: the student wants nothing of it any more. */
  onDiscard(): void;
};

/** The editor of a question's note. */
export function NoteModal({
  note = '',
  draft = note,
  color,
  onChangeDraft,
  onPressSave,
  onPressDelete,
  onRequestClose,
  onDiscard,
}: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const [text, setText] = useState(draft);

  return (
    <AppModal visible avoidKeyboard onRequestClose={onRequestClose} container={styles.box}>
      <View style={[styles.bar, { backgroundColor: color }]}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('VEXA_348')}
        </Text>
        <IconButton image={Images.cancel} label="Close" color={colors.white} onPress={onDiscard} />
      </View>
      <TextInput
        multiline
        value={text}
        onChangeText={(next) => {
          setText(next);
          onChangeDraft?.(next);
        }}
        accessibilityLabel={t('VEXA_348')}
        placeholder={t('VEXA_350')}
        placeholderTextColor={colors.themeGrayDM1}
        style={styles.input}
      />
      <View style={styles.buttons}>
        {note !== '' && (
          <DialogButton
            outlined
            label={t('VEXA_292')}
            onPress={onPressDelete}
            color={color}
            labelColor={color}
          />
        )}
        <DialogButton
          label={t('VEXA_349')}
          onPress={() => (text === '' ? showToast(t('VEXA_347')) : onPressSave(text))}
          color={color}
          labelColor={colors.white}
        />
      </View>
    </AppModal>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    box: {
      alignSelf: 'center',
      backgroundColor: colors.whiteDM2,
      borderRadius: radius.l,
      height: 280,
      maxWidth: 560,
      overflow: 'hidden',
      width: '95%',
    },
    bar: { alignItems: 'center', flexDirection: 'row', paddingLeft: space.l },
    title: {
      color: colors.white,
      flex: 1,
      fontFamily: Fonts.semi_bold,
      fontSize: textSize.heading,
    },
    input: {
      flex: 1,
      paddingHorizontal: space.l,
      paddingVertical: space.m,
      textAlignVertical: 'top',
    },
    buttons: {
      alignSelf: 'flex-end',
      flexDirection: 'row',
      gap: space.m,
      padding: space.m,
      width: '66%',
    },
  });
