import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { IconButton } from '@/components/IconButton';
import { useText } from '@/localisation';
import { speaker } from '@/platform/speaker';

import { asShown, type Word } from './useWords';

type Props = {
  item: Word;
  /** Its place in the list, from 1. */
  number: number;
  /** Something is asked of the server for this word. */
  isBusy: boolean;
  onPress(): void;
  onDelete?: () => void;
};

/** A word with its mark; it can be heard. */
export function WordRow({ item, number, isBusy, onPress, onDelete }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  const [isPlay, setPlay] = useState(false);
  const word = asShown(item.word);

  function speak() {
    setPlay(true);
    speaker.speak(word);
    setTimeout(() => setPlay(false), 1000);
  }

  return (
    <View style={styles.card}>
      <Touchable disabled={isBusy} aria-busy={isBusy} onPress={onPress} style={styles.touch}>
        <View style={styles.number}>
          {isBusy ? (
            <ActivityIndicator size="small" color={colors.white} />
          ) : (
            <Text style={styles.onColor}>{number}</Text>
          )}
        </View>
        <View style={styles.texts}>
          <Text style={styles.word}>{word}</Text>
          {item.isKnown === 1 && <Text style={[styles.badge, styles.known]}>{t('VEXA_366')}</Text>}
          {item.isUnKnown === 1 && (
            <Text style={[styles.badge, styles.unknown]}>{t('VEXA_367')}</Text>
          )}
        </View>
      </Touchable>
      <IconButton
        image={isPlay ? Images.soundFill : Images.sound}
        label={`Listen to ${word}`}
        color={colors.skyShade01DM2}
        onPress={speak}
      />
      {onDelete && (
        <IconButton
          image={Images.delete}
          label={`Delete ${word}`}
          color={colors.pinkShadeEE}
          size={20}
          disabled={isBusy}
          onPress={onDelete}
        />
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      backgroundColor: colors.lightBlueShade20,
      borderRadius: radius.m,
      flexDirection: 'row',
      paddingRight: space.xs,
    },
    touch: {
      alignItems: 'center',
      flex: 1,
      flexDirection: 'row',
      gap: space.m,
      minHeight: touchSize + space.s,
      paddingLeft: space.m,
    },
    number: {
      alignItems: 'center',
      backgroundColor: colors.darkBlueShade,
      borderRadius: radius.s,
      height: space.xxl,
      justifyContent: 'center',
      minWidth: space.xxl,
      paddingHorizontal: space.xs,
    },
    onColor: { color: colors.white, fontFamily: Fonts.medium, fontSize: textSize.label },
    /** Beside a long word, a mark goes below it. */
    texts: {
      alignItems: 'center',
      columnGap: space.m,
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
    },
    word: { flexShrink: 1, fontFamily: Fonts.medium },
    badge: {
      borderRadius: radius.s,
      color: colors.white,
      fontFamily: Fonts.bold,
      fontSize: 10,
      overflow: 'hidden',
      paddingHorizontal: space.s,
      paddingVertical: 2,
    },
    known: { backgroundColor: colors.themeGreen51 },
    unknown: { backgroundColor: colors.pinkShadeEE },
  });
