import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, Opacity, sectionColor } from '@/common/palette';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { ProgressBar } from '@/components/ProgressBar';
import { useText } from '@/localisation';

const MOST = 90;

/** Speaking, writing, reading, listening. */
const pictures = [
  Images.speakingIcon,
  Images.writingIcon,
  Images.readingIcon,
  Images.listeningIcon,
] as const;

export type SectionScore = { index: SectionIndex; score: number };

/** What the student reached in each section, of all that can be reached. */
export function SectionScores({ scores }: { scores: SectionScore[] }) {
  const t = useText();
  const theme = useTheme();
  const styles = useStyles(myStyles);
  return (
    <View style={styles.card}>
      {scores.map(({ index, score }) => {
        const color = sectionColor(theme, index);
        return (
          <View key={index} style={styles.section}>
            <View accessible style={styles.row}>
              <Image source={pictures[index]} resizeMode="contain" style={styles.picture} />
              <Text style={[styles.name, { color }]}>{t(sections[index].nameKey)}</Text>
              <Text style={[styles.score, { color }]}>
                {score}
                <Text style={styles.most}>/{MOST}</Text>
              </Text>
            </View>
            <ProgressBar
              name={t(sections[index].nameKey)}
              percentage={(100 * score) / MOST}
              color={color}
              trackColor={`${color}${Opacity[20]}`}
              style={styles.bar}
            />
          </View>
        );
      })}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      gap: space.l,
      padding: space.l,
    },
    section: { gap: space.s },
    row: { alignItems: 'center', flexDirection: 'row', gap: space.s },
    picture: { height: 24, width: 24 },
    name: { flex: 1, fontFamily: Fonts.medium },
    score: { fontFamily: Fonts.bold, fontSize: textSize.heading },
    most: { fontFamily: Fonts.medium, fontSize: textSize.small },
    bar: { height: 6 },
  });
