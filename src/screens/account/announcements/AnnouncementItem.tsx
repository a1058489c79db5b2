import dayjs from 'dayjs';
import { Image, StyleSheet } from 'react-native';

import type { AnnouncementRecord } from '@/api/records/announcement';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';

type Props = { announcement: AnnouncementRecord; onPress(): void };

/** A row of the list; one that is still to be read stands out. */
export function AnnouncementItem({ announcement, onPress }: Props) {
  const styles = useStyles(myStyles);
  const day = dayjs(announcement.created_at);
  const isUnread = announcement.isRead === 0;
  return (
    <Touchable onPress={onPress} style={[styles.row, isUnread && styles.unread]}>
      <Image source={Images.announcement} style={styles.image} />
      <Text style={styles.title}>{announcement.title}</Text>
      {day.isValid() && <Text style={styles.date}>{day.format('DD MMM, YYYY')}</Text>}
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      flexDirection: 'row',
      gap: space.m,
      minHeight: 60,
      padding: space.m,
    },
    unread: { backgroundColor: colors.grayShadeF5, borderColor: colors.skyShade01DM2 },
    image: { height: 30, resizeMode: 'contain', width: 30 },
    title: { flex: 1, fontFamily: Fonts.bold, minWidth: 0 },
    date: { color: colors.blackDM3, fontSize: textSize.small },
  });
