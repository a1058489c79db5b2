import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { Fonts } from '@/common/fonts';
import { Opacity, sectionColor } from '@/common/palette';
import { sections } from '@/common/taskTypes';
import { space, textSize, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { ProgressRing } from '@/components/ProgressRing';
import { useText } from '@/localisation';

import { Pie } from '../charts/Pie';
import type { SectionResult } from './report';

type Props = {
  results: SectionResult[];
  /** 0 for none. */
  overAllScore: number;
};

/** The scores of the sections side by side; the score of a single one as a ring. */
export function AllModuleOverAllScore({ results, overAllScore }: Props) {
  const t = useText();
  const theme = useTheme();
  const slices = results.map(({ section, score }) => ({
    name: t(sections[section].nameKey),
    value: score,
    color: sectionColor(theme, section),
  }));
  const [first, ...others] = slices;
  return (
    <View style={styles.chart}>
      {first && !others.length ? (
        <ScoreRing {...first} overAllScore={overAllScore} />
      ) : (
        <Pie
          slices={slices}
          {...(overAllScore && { hole: 24, middle: { name: t('VEXA_428'), value: overAllScore } })}
        />
      )}
    </View>
  );
}

type RingProps = { name: string; value: number; color: string; overAllScore: number };

function ScoreRing({ name, value, color, overAllScore }: RingProps) {
  const t = useText();
  const share = useGrowth(value / 100);
  const figures = `${t('VEXA_428')}: ${overAllScore}, ${name}: ${value}`;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={figures}>
      <ProgressRing
        size={180}
        thickness={14}
        dot={11}
        share={share}
        color={color}
        trackColor={`${color}${Opacity[20]}`}
      >
        <Text style={[styles.score, { color }]}>{overAllScore}</Text>
      </ProgressRing>
    </View>
  );
}

/** Goes from 0 to its end when it is first shown. */
function useGrowth(end: number): number {
  const isStill = useReducedMotion();
  const [now, setNow] = useState(0);
  useEffect(() => {
    const growing = new Animated.Value(0);
    growing.addListener(({ value }) => setNow(value));
    const animation = Animated.timing(growing, {
      toValue: end,
      duration: 800,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [end]);
  return isStill ? end : now;
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center', padding: space.l },
  score: { fontFamily: Fonts.bold, fontSize: textSize.display },
});
