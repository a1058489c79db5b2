import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, textSize, touchSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import type { CalendarProps } from '@/components/MonthCalendar';

type Props = ComponentProps<NonNullable<CalendarProps['dayComponent']>>;

/** A day of the calendar: the marks give its circle, and a ring tells whose tasks are shown. */
export function DayCell({ date, marking, state, accessibilityLabel, onPress }: Props) {
  const styles = useStyles(myStyles);
  const { customStyles, selected = false } = marking ?? {};
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-selected={selected}
      onPress={() => onPress?.(date)}
      style={styles.cell}
    >
      <View style={[styles.ring, selected && styles.selected]}>
        <View style={[styles.circle, state === 'today' && styles.today, customStyles?.container]}>
          <Text
            style={[
              styles.number,
              state === 'disabled' && styles.otherMonth,
              state === 'today' && styles.onColor,
              customStyles?.text,
            ]}
          >
            {date?.day}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

const CIRCLE = 28;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    cell: {
      alignItems: 'center',
      height: touchSize,
      justifyContent: 'center',
      minWidth: touchSize,
    },
    ring: {
      borderColor: colors.transparent,
      borderRadius: radius.round,
      borderWidth: 2,
      padding: 2,
    },
    selected: { borderColor: colors.blackDM1 },
    circle: {
      alignItems: 'center',
      borderRadius: radius.round,
      height: CIRCLE,
      justifyContent: 'center',
      width: CIRCLE,
    },
    today: { backgroundColor: colors.skyShade01DM2 },
    number: { fontFamily: Fonts.medium, fontSize: textSize.label },
    otherMonth: { color: colors.blackDM2LightShade2 },
    onColor: { color: colors.white },
  });
