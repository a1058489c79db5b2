import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { AppModal } from '../AppModal';
import { Text } from '../basics';
import { DialogCard } from '../dialogs/DialogCard';
import { IconButton } from '../IconButton';

export const British = 0;
export const American = 1;
export type Language = typeof British | typeof American;

type Props = {
  visible?: boolean;
  onPressSubmitAnswer(language: Language): unknown;
  onRequestClose(): void;
};

/** The language stands below: the longer name alone would wrap, and the buttons would no longer look alike. */
const inTwoLines = (label: string) => label.replace(' (', '\n(');

/** Asks in which English an answer is to be judged. */
export function LanguageModal({ visible = true, onPressSubmitAnswer, onRequestClose }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const choose = (language: Language) => () => {
    onRequestClose();
    return onPressSubmitAnswer(language);
  };
  return (
    <AppModal visible={visible} onRequestClose={onRequestClose}>
      <DialogCard>
        <Pressable accessible={false} onPress={onRequestClose} style={styles.question}>
          <Image source={Images.questionMark} style={styles.picture} />
          <Text accessibilityRole="header" style={styles.title}>
            {t('VEXA_368')}
          </Text>
          <View style={styles.buttons}>
            <AppButton
              label={inTwoLines(t('VEXA_369'))}
              onPress={choose(British)}
              containerStyle={[styles.button, styles.british]}
              labelStyle={styles.label}
            />
            <AppButton
              label={inTwoLines(t('VEXA_370'))}
              onPress={choose(American)}
              containerStyle={[styles.button, styles.american]}
              labelStyle={styles.label}
            />
          </View>
        </Pressable>
        <IconButton
          image={Images.crossCircle}
          label="Close"
          color={colors.themeGrayDM1}
          size={22}
          onPress={onRequestClose}
          style={styles.close}
        />
      </DialogCard>
    </AppModal>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    question: { alignItems: 'center', gap: space.l, paddingHorizontal: space.s },
    picture: { height: 55, resizeMode: 'contain', width: 55 },
    title: { fontFamily: Fonts.bold, fontSize: textSize.heading, textAlign: 'center' },
    buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: space.m, marginTop: space.s },
    button: { flex: 1, paddingHorizontal: space.s },
    british: { backgroundColor: colors.themeBlueDM1 },
    american: { backgroundColor: colors.red },
    label: { color: colors.white, fontSize: textSize.label },
    close: { position: 'absolute', right: space.xs, top: space.xs },
  });
