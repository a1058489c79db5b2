import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';

import { Text } from './basics';

type Props = { title?: string; subTitle?: string; titleShow?: boolean };

/** The app's logo with a welcome under it. */
export function AppAuthHeader({ title = '', subTitle = '', titleShow = true }: Props) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.header}>
      <Image source={Images.logo} resizeMode="contain" style={styles.logo} />
      {titleShow && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      {subTitle !== '' && (
        <Text style={[styles.subTitle, !titleShow && styles.alone]}>{subTitle}</Text>
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    header: { alignItems: 'center', gap: space.s, paddingTop: space.xl },
    logo: { height: 96, marginBottom: space.s, width: 96 },
    title: {
      color: colors.themePink,
      fontFamily: Fonts.extra_bold,
      fontSize: textSize.title,
      textAlign: 'center',
    },
    subTitle: { color: colors.grayShade67DM1, textAlign: 'center', width: '85%' },
    alone: {
      backgroundColor: colors.themeGreenDM2,
      borderRadius: radius.m,
      marginTop: space.xl,
      overflow: 'hidden',
      padding: space.m,
    },
  });
