import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';

import { Pie } from './Pie';

type Props = { title: string; taken: number; open: number };

/** How many tests the student has taken, and how many are still there to take. */
export function TakenTests({ title, taken, open }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  const slices = [
    { name: t('VEXA_459'), value: taken, color: colors.blue1E },
    { name: t('VEXA_724'), value: open, color: colors.orangeShadeE },
  ];
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <Pie slices={slices} hole={60} />
      <View style={styles.legend}>
        {slices.map(({ name, color }) => (
          <View key={name} style={styles.slice}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const DOT = 8;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM1,
      borderRadius: radius.m,
      gap: space.l,
      overflow: 'hidden',
      paddingBottom: space.l,
    },
    title: {
      backgroundColor: colors.grayShade62,
      fontFamily: Fonts.semi_bold,
      fontSize: textSize.label,
      padding: space.s,
      textAlign: 'center',
      width: '100%',
    },
    legend: { flexDirection: 'row', gap: space.xl },
    slice: { alignItems: 'center', flexDirection: 'row', gap: space.xs },
    dot: { borderRadius: DOT, height: DOT, width: DOT },
    name: { fontFamily: Fonts.medium, fontSize: textSize.small },
  });
