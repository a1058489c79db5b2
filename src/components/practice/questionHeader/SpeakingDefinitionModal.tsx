import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { checkIsNumberOrNot } from '@/common/utility/text';
import { useText } from '@/localisation';

import { ScrollView, Text } from '../../basics';
import { toPieces } from './dictionaryText';
import { DictionarySheet } from './DictionarySheet';

type Props = {
  text: string;
  color: string;
  /** With the word as it stands in the text, punctuation included. */
  wordSelected(piece: string): void;
  onRequestClose(): void;
};

/** A text whose words can be tapped to look them up. */
export function SpeakingDefinitionModal({ text, color, wordSelected, onRequestClose }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <DictionarySheet color={color} onRequestClose={onRequestClose}>
      <View style={styles.hint}>
        <Image source={Images.book} style={[styles.book, { tintColor: color }]} />
        <Text style={[styles.hintText, { color }]}>{t('VEXA_258')}</Text>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.paragraph}>
          {toPieces(text).map((piece, place) =>
            piece.trim() === '' ? (
              piece
            ) : (
              <Text
                key={place}
                accessibilityRole="link"
                onPress={() => !checkIsNumberOrNot(piece) && wordSelected(piece)}
              >
                {`${piece} `}
              </Text>
            ),
          )}
        </Text>
      </ScrollView>
    </DictionarySheet>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    hint: { alignItems: 'center', flexDirection: 'row', gap: space.s, paddingBottom: space.m },
    book: { height: 20, resizeMode: 'contain', width: 20 },
    hintText: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: textSize.label },
    content: { paddingBottom: space.xl },
    paragraph: { color: colors.blackShade20DM1, fontSize: textSize.body, lineHeight: 28 },
  });
