import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { type Colors, sectionColor } from '@/common/palette';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';

type Props = { section: SectionIndex; score: number; attempted: number; total: number };

/** How a section went. */
export function ScoreAndAttemptQuestions({ section, score, attempted, total }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const theme = useTheme();
  const { nameKey, icon, colorKey } = sections[section];
  const color = sectionColor(theme, section);
  const row = (label: string, value: number | string) => (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, { color }]}>{value}</Text>
    </View>
  );
  return (
    <View style={[styles.card, { borderColor: color }]}>
      <View style={[styles.header, { borderColor: color }]}>
        <View style={[styles.square, { backgroundColor: theme.colors[colorKey] }]}>
          <Image source={icon} style={styles.icon} />
        </View>
        <Text style={[styles.title, { color }]}>{t(nameKey)}</Text>
      </View>
      {row('Score', score)}
      {row('Attempted Question', `${attempted} / ${total}`)}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: { borderRadius: radius.m, borderWidth: 1, gap: space.s, padding: space.m },
    header: {
      alignItems: 'center',
      borderBottomWidth: 1,
      flexDirection: 'row',
      gap: space.s,
      paddingBottom: space.s,
    },
    square: {
      alignItems: 'center',
      borderRadius: radius.s,
      height: 24,
      justifyContent: 'center',
      width: 24,
    },
    icon: { height: '50%', resizeMode: 'contain', tintColor: colors.white, width: '50%' },
    title: { fontFamily: Fonts.semi_bold },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    label: { fontSize: textSize.label },
    value: { fontFamily: Fonts.bold, fontSize: textSize.label },
  });
