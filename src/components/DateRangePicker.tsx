import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import type { DateData } from 'react-native-calendars';

import { radius } from '@/common/theme';

import { type CalendarProps, MonthCalendar } from './MonthCalendar';

type PickerTheme = CalendarProps['theme'] & { markColor?: string; markTextColor?: string };
type Props = Omit<CalendarProps, 'theme' | 'markedDates' | 'onDayPress'> & {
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
  const [marked, setMarked] = useState(() => firstDay(dateRange));
  const reportFirst = useEffectEvent(() => onSuccess?.({ dateString: marked }));
  useEffect(() => reportFirst(), []);

  return (
    <MonthCalendar
      {...props}
      theme={theme}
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
    />
  );
}

function firstDay(dateRange = ''): string {
  const day = dateRange.split('-').toReversed().join('-');
  if (dayjs(day).format('YYYY-MM-DD') !== day) return NO_DAY;
  const today = dayjs().format('YYYY-MM-DD');
  return day < today ? today : day;
}
