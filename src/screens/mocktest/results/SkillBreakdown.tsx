import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { type Colors, sectionColor } from '@/common/palette';
import { sections } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';

import type { SectionScore } from './SectionScores';

type Props = {
  scores: SectionScore[];
  /** Marked across the bars. */
  overall?: number;
};

const LISTENING = 3;
/** A chart of 100, though no score is above 90. */
const widthOf = (score: number) => `${Math.min(100, Math.max(0, score))}%` as const;

/** The sections beside one another, against the score as a whole. */
export function SkillBreakdown({ scores, overall }: Props) {
  const t = useText();
  const theme = useTheme();
  const styles = useStyles(myStyles);
  return (
    <View style={styles.card}>
      {overall !== undefined && (
        <Text style={styles.overall}>
          {overall} {t('VEXA_94')}
        </Text>
      )}
      <View style={styles.chart}>
        <View style={styles.column}>
          {scores.map(({ index }) => (
            <Text
              key={index}
              numberOfLines={1}
              style={[styles.cell, { color: sectionColor(theme, index) }]}
            >
              {t(sections[index].nameKey)}
            </Text>
          ))}
        </View>
        <View style={styles.column}>
          {scores.map(({ index, score }) => (
            <Text
              key={index}
              style={[styles.cell, styles.score, { color: sectionColor(theme, index) }]}
            >
              {score}
            </Text>
          ))}
        </View>
        <View style={[styles.column, styles.bars]}>
          {scores.map(({ index, score }) => (
            <View key={index} style={styles.lane}>
              <View
                style={[
                  styles.bar,
                  { backgroundColor: sectionColor(theme, index), width: widthOf(score) },
                ]}
              />
            </View>
          ))}
          {overall !== undefined && (
            <View
              style={[
                styles.marker,
                { backgroundColor: sectionColor(theme, LISTENING), left: widthOf(overall) },
              ]}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const LANE = 20;
const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      gap: space.m,
      padding: space.l,
    },
    overall: { fontFamily: Fonts.semi_bold },
    chart: { flexDirection: 'row', gap: space.m },
    column: { flexShrink: 1, gap: space.s },
    cell: { fontFamily: Fonts.medium, fontSize: textSize.label, lineHeight: LANE },
    score: { fontFamily: Fonts.bold, textAlign: 'right' },
    /** Long names give way. */
    bars: { flex: 1, minWidth: '45%' },
    lane: { height: LANE, justifyContent: 'center' },
    bar: { borderRadius: radius.round, height: space.s },
    marker: { bottom: 0, position: 'absolute', top: 0, width: 2 },
  });
