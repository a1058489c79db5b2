import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { type CalendarProps, MonthCalendar } from '@/components/MonthCalendar';
import { type TextKey, useText } from '@/localisation';

import { DayCell } from './DayCell';
import { isComplete, type PlanDay } from './plan';

type DayMark = { color: keyof Colors; ink: 'black' | 'white'; meaning: TextKey };

const marks = {
  absent: { color: 'grayShade67DM1', ink: 'white', meaning: 'VEXA_212' },
  open: { color: 'yellowShade', ink: 'black', meaning: 'VEXA_211' },
  complete: { color: 'greenShade46', ink: 'black', meaning: 'VEXA_210' },
  today: { color: 'skyShade01DM2', ink: 'white', meaning: 'WHITE_LABEL_12' },
  todayComplete: { color: 'greenShade5144', ink: 'white', meaning: 'VEXA_210' },
} satisfies Record<string, DayMark>;

/** How a day went. Without tasks, today has no mark. */
export function markOf({ tasks }: PlanDay, isToday: boolean): DayMark | undefined {
  if (!tasks) return isToday ? undefined : marks.absent;
  if (isComplete(tasks)) return isToday ? marks.todayComplete : marks.complete;
  return isToday ? marks.today : marks.open;
}

/** In the order of the legend. */
const legend = [marks.absent, marks.complete, marks.open, marks.today];

type Props = {
  /** Today comes first. */
  days: PlanDay[];
  /** "YYYY-MM-DD", whatever may follow. */
  examDate?: string;
  selectedDate: string;
  onPressDay(date: string): void;
};

/** The month, with the days of the plan in the colours of what became of them. */
export function PlanCalendar({ days, examDate = '', selectedDate, onPressDay }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();

  const markedDates: NonNullable<CalendarProps['markedDates']> = {};
  const exam = examDate.slice(0, 10);
  if (exam)
    markedDates[exam] = {
      accessibilityLabel: t('VEXA_56'),
      customStyles: { container: styles.exam },
    };
  for (const day of days) {
    const isToday = day === days[0];
    const mark = markOf(day, isToday);
    if (mark && (isToday || day.date !== exam))
      markedDates[day.date] = {
        accessibilityLabel: t(mark.meaning),
        customStyles: {
          container: { backgroundColor: colors[mark.color] },
          text: { color: colors[mark.ink] },
        },
      };
  }
  markedDates[selectedDate] = { ...markedDates[selectedDate], selected: true };

  return (
    <View style={styles.card}>
      <MonthCalendar
        enableSwipeMonths
        monthFormat="MMMM, yyyy"
        markedDates={markedDates}
        dayComponent={DayCell}
        onDayPress={({ dateString }) => onPressDay(dateString)}
      />
      <View style={styles.legend}>
        {legend.map(({ color, meaning }) => (
          <View key={meaning} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: colors[color] }]} />
            <Text style={styles.meaning}>{t(meaning)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: { backgroundColor: colors.whiteDM4, borderRadius: radius.m, paddingBottom: space.m },
    exam: { borderBottomWidth: 2, borderColor: colors.red, borderRadius: 0 },
    legend: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingHorizontal: space.m,
      rowGap: space.xs,
    },
    entry: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.s,
      paddingRight: space.s,
      width: '50%',
    },
    dot: { borderRadius: radius.round, height: space.s, width: space.s },
    meaning: { color: colors.grayShade63, flexShrink: 1, fontSize: textSize.small },
  });
