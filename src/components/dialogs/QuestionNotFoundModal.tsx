import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, touchSize, useStyles, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { Text, TextInput } from '../basics';
import { IconButton } from '../IconButton';

type Props = {
  visible?: boolean;
  onClose?: () => void;
  /** Tells whether the text has arrived: until then it stays, to be sent again. */
  onSubmit?: (text: string) => Promise<boolean>;
};

/** The student reports a question that the lists lack. Only the cross and the button close it. */
export function QuestionNotFoundModal({ visible = false, onClose = () => {}, onSubmit }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const [text, setText] = useState('');

  async function submit() {
    if (text === '') return showToast(t('VEXA_605'));
    Keyboard.dismiss();
    onClose();
    if (await onSubmit?.(text)) setText('');
  }

  return (
    <AppModal visible={visible} avoidKeyboard>
      <View style={styles.card}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('VEXA_604')}
          </Text>
          <IconButton
            image={Images.crossCircle}
            label="Close"
            color={colors.white}
            size={22}
            onPress={onClose}
          />
        </View>
        <View style={styles.body}>
          <TextInput
            multiline
            value={text}
            onChangeText={setText}
            accessibilityLabel={t('VEXA_202')}
            placeholder={t('VEXA_202')}
            style={styles.field}
          />
          <AppButton
            label={t('VEXA_66')}
            onPress={submit}
            containerStyle={styles.button}
            labelStyle={styles.label}
          />
        </View>
      </View>
    </AppModal>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      backgroundColor: colors.whiteDM2,
      borderRadius: radius.l,
      flexShrink: 1,
      maxWidth: 480,
      overflow: 'hidden',
      width: '90%',
    },
    head: {
      alignItems: 'center',
      backgroundColor: colors.skyShade01DM2,
      flexDirection: 'row',
      paddingLeft: touchSize,
    },
    title: {
      color: colors.white,
      flex: 1,
      fontFamily: Fonts.semi_bold,
      paddingVertical: space.m,
      textAlign: 'center',
    },
    body: { flexShrink: 1, gap: space.l, padding: space.l },
    field: {
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.s,
      borderWidth: 1,
      flexBasis: 200,
      flexGrow: 0,
      padding: space.m,
      textAlignVertical: 'top',
    },
    button: { backgroundColor: colors.skyShade01DM2 },
    label: { color: colors.white },
  });
