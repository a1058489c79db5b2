import { useState } from 'react';
import { ActionSheetIOS, Keyboard, Platform, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { Permission } from '@/common/permission';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import type { Attachment } from '@/platform/files';
import { photos } from '@/platform/photos';

import { AppBottomSheet } from './AppBottomSheet';
import { Text, Touchable } from './basics';

export type PhotoSource = 'camera' | 'library';
type Options = {
  /** The camera or the library has closed; without a photo when the student took none. */
  onAnswer(photo?: Attachment): void;
  /** The student has chosen one of the two, and will leave the screen for it. */
  onSource?(from: PhotoSource): void;
  /** The student does not allow the app to use it. */
  onRefused?(from: PhotoSource): void;
};

/** The way to a photo: `selectPhoto` asks where it is to come from. Draw `photoSheet` with the screen. */
export function usePhotoChoice({ onAnswer, onSource, onRefused }: Options) {
  const t = useText();
  const { dark } = useTheme();
  const [isSheetOpen, setSheetOpen] = useState(false);

  async function take(from: PhotoSource) {
    setSheetOpen(false);
    onSource?.(from);
    const { getCameraPermission, getGalleryPermission } = Permission;
    const isAllowed = await (from === 'camera' ? getCameraPermission() : getGalleryPermission());
    if (isAllowed) onAnswer(await photos.pick(from).catch(() => undefined));
    else onRefused?.(from);
  }

  function selectPhoto() {
    Keyboard.dismiss();
    if (Platform.OS !== 'ios') return setSheetOpen(true);
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title: t('VEXA_319'),
        options: [t('VEXA_320'), t('VEXA_321'), t('VEXA_48')],
        cancelButtonIndex: 2,
        userInterfaceStyle: dark ? 'dark' : 'light',
      },
      (index) => {
        if (index < 2) void take(index === 0 ? 'camera' : 'library');
      },
    );
  }

  const photoSheet = (
    <AppBottomSheet visible={isSheetOpen} disableClose onClose={() => setSheetOpen(false)}>
      <Choices onChoose={take} onCancel={() => setSheetOpen(false)} />
    </AppBottomSheet>
  );
  return { selectPhoto, photoSheet };
}

type ChoicesProps = { onChoose(from: PhotoSource): void; onCancel(): void };

/** What iPhones have built in. */
function Choices({ onChoose, onCancel }: ChoicesProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <View style={styles.choices}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('VEXA_319')}
      </Text>
      <Touchable onPress={() => onChoose('camera')} style={styles.choice}>
        <Text style={styles.label}>{t('VEXA_320')}</Text>
      </Touchable>
      <Touchable onPress={() => onChoose('library')} style={styles.choice}>
        <Text style={styles.label}>{t('VEXA_321')}</Text>
      </Touchable>
      <Touchable onPress={onCancel} style={styles.cancel}>
        <Text style={styles.cancelLabel}>{t('VEXA_48')}</Text>
      </Touchable>
    </View>
  );
}

const myStyles = (colors: Colors) => {
  const row = {
    alignItems: 'center',
    borderRadius: radius.m,
    justifyContent: 'center',
    minHeight: touchSize + space.s,
    padding: space.m,
  } as const;
  return StyleSheet.create({
    choices: {
      alignSelf: 'center',
      gap: space.s,
      maxWidth: 480,
      paddingHorizontal: space.l,
      width: '100%',
    },
    title: {
      fontFamily: Fonts.bold,
      fontSize: textSize.heading,
      marginBottom: space.s,
      textAlign: 'center',
    },
    choice: { ...row, backgroundColor: colors.skyShade54EB },
    label: { fontFamily: Fonts.semi_bold },
    cancel: row,
    cancelLabel: { color: colors.grayShade63, fontFamily: Fonts.medium },
  });
};
