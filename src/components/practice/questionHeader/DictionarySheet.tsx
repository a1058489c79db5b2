import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { AppModal } from '../../AppModal';
import { Text } from '../../basics';
import { IconButton } from '../../IconButton';

type Props = {
  color: string;
  onRequestClose(): void;
  /** Before the title. */
  back?: ReactNode;
  /** After the title. */
  action?: ReactNode;
  children: ReactNode;
};

/** A dictionary page over the whole screen. */
export function DictionarySheet({ color, onRequestClose, back, action, children }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppModal
      visible
      onRequestClose={onRequestClose}
      animationType="slideInUp"
      animationCloseType="slideOutDown"
      container={[styles.sheet, { paddingBottom: bottom, paddingTop: top }]}
    >
      <View style={[styles.top, Boolean(back) && styles.topWithBack]}>
        {back}
        <Text accessibilityRole="header" style={[styles.title, { color }]}>
          {t('VEXA_257')}
        </Text>
        <View style={styles.action}>{action}</View>
        <IconButton image={Images.circleClose} label="Close" onPress={onRequestClose} />
      </View>
      {children}
    </AppModal>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    sheet: { backgroundColor: colors.whiteDM2, flex: 1, paddingHorizontal: space.l },
    top: { alignItems: 'center', flexDirection: 'row', marginRight: -space.s, minHeight: 56 },
    topWithBack: { marginLeft: -space.m },
    title: { fontFamily: Fonts.bold, fontSize: textSize.body },
    action: { alignItems: 'flex-end', flex: 1, marginLeft: space.s },
  });
