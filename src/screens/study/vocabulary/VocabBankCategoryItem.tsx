import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { type Colors, Opacity } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { ProgressBar } from '@/components/ProgressBar';
import { useText } from '@/localisation';

import type { VocabCategory } from './useVocabBankCategory';

type Props = Omit<VocabCategory, 'type'> & { onPressCategory(): void };

/** A list of words, with the share that the student knows. */
export function VocabBankCategoryItem({
  image,
  title,
  color,
  description,
  progressPercentage,
  totalWords,
  onPressCategory,
}: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <Touchable
      onPress={onPressCategory}
      style={[styles.tile, { backgroundColor: `${color}${Opacity[10]}`, borderColor: color }]}
    >
      <View style={styles.row}>
        <Image source={image} style={styles.picture} />
        <Text style={[styles.title, { color }]}>{title}</Text>
      </View>
      <View style={styles.row}>
        <ProgressBar
          name={title}
          percentage={progressPercentage}
          color={color}
          trackColor={`${color}${Opacity[50]}`}
          style={styles.bar}
        />
        <Text style={[styles.figure, { color }]}>{`${progressPercentage}%`}</Text>
      </View>
      <Text style={styles.description}>{description}</Text>
      <Text style={[styles.figure, styles.total, { color }]}>
        {`${t('VEXA_143')} : ${totalWords}`}
      </Text>
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    tile: {
      borderRadius: radius.m,
      borderWidth: StyleSheet.hairlineWidth,
      gap: space.s,
      padding: space.m,
      width: '48.5%',
    },
    row: { alignItems: 'center', flexDirection: 'row', gap: space.s },
    picture: { height: 24, resizeMode: 'contain', width: 24 },
    title: { flex: 1, fontFamily: Fonts.bold, fontSize: textSize.label },
    bar: { flex: 1 },
    figure: { fontFamily: Fonts.semi_bold, fontSize: textSize.small },
    description: { color: colors.blackShade20DM1, flex: 1, fontSize: textSize.small },
    total: { alignSelf: 'flex-end' },
  });
