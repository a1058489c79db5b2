import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useShown } from '@/common/live';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { secondsTommss } from '@/common/utility/time';
import { Text } from '@/components/basics';
import { ProgressBar } from '@/components/ProgressBar';

import type { PartClock } from './PartClock';

type Props = {
  /** From 0. */
  questionIndex: number;
  total: number;
  clock: PartClock;
  /** Some tasks show a clock of their own. */
  isTime: boolean;
  /** Of a sectional test: each section has its own time, and warns when little is left of it. */
  section?: string;
};

/** How far the student is, above every task. */
export function MockTestTopStickHeader({ questionIndex, total, clock, isTime, section }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const place = questionIndex + 1;
  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.text}>
          {place} of {total}
        </Text>
        <View style={styles.time}>
          {section !== undefined && <Text style={styles.text}>{section}</Text>}
          {isTime && clock.budget > 0 && <TimeUsed clock={clock} warns={section !== undefined} />}
        </View>
      </View>
      <ProgressBar
        name="Progress"
        percentage={(place / total) * 100}
        color={colors.skyShade01DM2}
        trackColor={colors.lightGrayColorDM1}
        style={styles.bar}
      />
    </View>
  );
}

/** A second redraws this alone. */
function TimeUsed({ clock, warns }: { clock: PartClock; warns: boolean }) {
  const styles = useStyles(myStyles);
  const used = useShown(clock.shown);
  const left = clock.budget - used;
  const isLastMinute = warns && left > 0 && left < 60;
  return (
    <View style={styles.time}>
      <Image source={Images.timerIcon} style={styles.icon} />
      <Text accessibilityRole="timer" style={styles.text}>
        <Text style={isLastMinute && styles.lastMinute}>{secondsTommss(used)}</Text>/
        {secondsTommss(clock.budget)}
      </Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      minHeight: space.xxl,
      paddingHorizontal: space.l,
    },
    time: { alignItems: 'center', flexDirection: 'row', gap: space.xs },
    icon: { height: textSize.body, tintColor: colors.blackDM1, width: textSize.body },
    text: { fontFamily: Fonts.medium, fontSize: textSize.label, fontVariant: ['tabular-nums'] },
    lastMinute: { color: colors.redShadeE8 },
    bar: { borderRadius: 0, height: 3 },
  });
