import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';

import { ScrollView, Text } from '../basics';

type Props = {
  picture?: ImageSourcePropType;
  title?: string;
  /** Puts the title above the picture. */
  titleFirst?: boolean;
  text?: string;
  /** Between the texts and the buttons. */
  children?: ReactNode;
  /** Side by side, with equal widths. */
  buttons: ReactNode;
};

/** What a dialog says and asks. The buttons stay in sight, however long the text is. */
export function DialogMessage({
  picture,
  title,
  titleFirst = false,
  text,
  children,
  buttons,
}: Props) {
  const styles = useStyles(myStyles);
  const heading = title !== undefined && (
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  );
  const saysSomething = picture ?? title ?? text ?? children;
  return (
    <View style={styles.message}>
      {saysSomething && (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.texts}>
          {titleFirst && heading}
          {picture !== undefined && (
            <Image source={picture} resizeMode="contain" style={styles.picture} />
          )}
          {!titleFirst && heading}
          {text !== undefined && <Text style={styles.text}>{text}</Text>}
          {children}
        </ScrollView>
      )}
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    message: {
      alignSelf: 'center',
      flexShrink: 1,
      gap: space.xl,
      maxWidth: 480,
      paddingHorizontal: space.xl,
      width: '100%',
    },
    scroll: { flexGrow: 0 },
    texts: { alignItems: 'center', gap: space.m },
    picture: { height: 72, marginBottom: space.s, width: 72 },
    title: {
      color: colors.blackDM1,
      fontFamily: Fonts.bold,
      fontSize: textSize.heading,
      textAlign: 'center',
    },
    text: { color: colors.blackShade20DM1, lineHeight: 22, textAlign: 'center' },
    buttons: { flexDirection: 'row', gap: space.m, justifyContent: 'center' },
  });
