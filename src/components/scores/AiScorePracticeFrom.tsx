import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../basics';

type Props = { title?: string; isPracticeFromComputer?: boolean };

/** Heads a score, and tells on what the student answered. */
export function AiScorePracticeFrom({ title, isPracticeFromComputer = false }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.title}>
        {title ?? t('VEXA_228')}
      </Text>
      <Image
        source={isPracticeFromComputer ? Images.computer : Images.smartPhone}
        accessibilityLabel={isPracticeFromComputer ? 'Computer' : 'Phone'}
        style={styles.icon}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.m,
      justifyContent: 'space-between',
    },
    title: { color: colors.blackDM1, flexShrink: 1, fontFamily: Fonts.semi_bold },
    icon: { height: 25, resizeMode: 'contain', tintColor: colors.blackDM1, width: 25 },
  });
