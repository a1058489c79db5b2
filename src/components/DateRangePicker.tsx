import dayjs from 'dayjs';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Calendar, type DateData } from 'react-native-calendars';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, textSize, useTheme } from '@/common/theme';

type CalendarProps = ComponentProps<typeof Calendar>;
type PickerTheme = CalendarProps['theme'] & { markColor?: string; markTextColor?: string };
type Props = Omit<CalendarProps, 'theme' | 'markedDates' | 'markingType' | 'onDayPress'> & {
  /** Hears each day that is marked, as "YYYY-MM-DD". */
  onSuccess?: (day: Pick<DateData, 'dateString'> & Partial<DateData>) => void;
  /** The day to begin with, as "DD-MM-YYYY"; one in the past becomes today. */
  dateRange?: string;
  theme?: PickerTheme;
};

const NO_DAY = 'Invalid date';

/** A month in which the student picks one day. */
export function DateRangePicker({
  onSuccess,
  dateRange,
  theme = { markColor: '#00adf5', markTextColor: '#ffffff' },
  ...props
}: Props) {
  const { colors, dark } = useTheme();
  const [marked, setMarked] = useState(() => firstDay(dateRange));
  const reportFirst = useEffectEvent(() => onSuccess?.({ dateString: marked }));
  useEffect(() => reportFirst(), []);

  return (
    <Calendar
      key={String(dark)} // it reads its colours only once
      {...props}
      theme={{ ...lookIn(colors), ...theme }}
      markingType="custom"
      markedDates={{
        [marked]: {
          customStyles: {
            container: { backgroundColor: theme.markColor, borderRadius: radius.round },
            text: { color: theme.markTextColor },
          },
        },
      }}
      onDayPress={(day) => {
        onSuccess?.(day);
        setMarked(day.dateString);
      }}
      renderArrow={(direction) => (
        <Image
          source={direction === 'left' ? Images.arrowLeft : Images.arrowRight}
          style={[styles.arrow, { tintColor: theme.arrowColor ?? colors.grayShade67DM1 }]}
        />
      )}
    />
  );
}

function firstDay(dateRange = ''): string {
  const day = dateRange.split('-').toReversed().join('-');
  if (dayjs(day).format('YYYY-MM-DD') !== day) return NO_DAY;
  const today = dayjs().format('YYYY-MM-DD');
  return day < today ? today : day;
}

const lookIn = (colors: Colors) => ({
  calendarBackground: 'transparent',
  dayTextColor: colors.blackDM1,
  monthTextColor: colors.blackDM1,
  textDisabledColor: colors.blackDM2LightShade2,
  textSectionTitleColor: colors.grayShade67DM1,
  todayTextColor: colors.skyShade01DM2,
  textDayFontFamily: Fonts.medium,
  textDayFontSize: textSize.body,
  textDayFontWeight: undefined,
  textDayHeaderFontFamily: Fonts.medium,
  textDayHeaderFontSize: textSize.small,
  textMonthFontFamily: Fonts.semi_bold,
  textMonthFontSize: textSize.heading,
  textMonthFontWeight: undefined,
  weekVerticalMargin: 2,
  'stylesheet.day.basic': {
    base: { alignItems: 'center', height: 40, justifyContent: 'center', width: 40 },
  },
  textDayStyle: { marginTop: 6 }, // as high as the unseen dot below each number
});

const styles = StyleSheet.create({
  arrow: { height: 12, resizeMode: 'contain', width: 12 },
});
