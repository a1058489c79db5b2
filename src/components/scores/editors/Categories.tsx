import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { Text, Touchable } from '../../basics';

const categories = [
  { value: 3, label: 'VEXA_412', color: 'skyBlueShade4C' },
  { value: 2, label: 'VEXA_413', color: 'red' },
  { value: 1, label: 'VEXA_416', color: 'blue1E' },
] as const;

type Props = { chosen: number; onChoose(value: number): void };

/** What a post is about. */
export function Categories({ chosen, onChoose }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      <Text style={styles.heading}>{t('VEXA_415')}</Text>
      <View style={styles.chips}>
        {categories.map(({ value, label, color }) => {
          const isChosen = value === chosen;
          const fill = { backgroundColor: colors[color], borderColor: colors[color] };
          return (
            <Touchable
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(value)}
              style={styles.touch}
            >
              <View style={[styles.chip, isChosen && fill]}>
                <Text style={[styles.label, isChosen && styles.chosen]}>{t(label)}</Text>
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      columnGap: space.s,
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginTop: space.s,
    },
    chips: { flexDirection: 'row', gap: space.s },
    heading: { fontFamily: Fonts.medium, fontSize: textSize.label },
    touch: { justifyContent: 'center', minHeight: touchSize },
    chip: {
      borderColor: colors.grayShade99,
      borderRadius: radius.round,
      borderWidth: 1,
      paddingHorizontal: space.m,
      paddingVertical: space.xs,
    },
    label: { color: colors.grayShade63, fontFamily: Fonts.medium, fontSize: textSize.label },
    chosen: { color: colors.white },
  });
