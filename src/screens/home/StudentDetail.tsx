import { Image, StyleSheet, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { announcementList } from '@/api/records/announcement';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import { Screen } from '@/common/screen';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { requireOnline } from '@/common/utility/device';
import { replaceImageLink } from '@/common/utility/files';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';
import { useStudent } from '@/store/student';

import { useFreshData } from './useFreshData';

async function loadAnnouncements() {
  if (!(await requireOnline())) return undefined;
  return ask(EndPoints.whiteLabelAnnouncement, null, { read: announcementList });
}

/** Who is signed in at which institute, and how many of its announcements are unread. */
export function StudentDetail() {
  const styles = useStyles(myStyles);
  const t = useText();
  const navigation = useAppNavigation();
  const name = useStudent(({ student_name }) => student_name);
  const photo = useStudent(({ student_image }) => student_image) ?? '';
  const customerId = useStudent(({ customer_id }) => customer_id) ?? '';
  const institute = useAppSelector(({ Auth }) => Auth.instituteInfo?.name);
  const announcements = useFreshData(loadAnnouncements) ?? [];
  const unread = announcements.filter(({ isRead }) => isRead === 0).length;
  const badge = unread > 99 ? '99+' : `${unread}`;

  return (
    <View style={styles.row}>
      <Touchable onPress={() => navigation.push(Screen.EditProfileScreen)} style={styles.student}>
        <AppLoadingImage
          url={replaceImageLink(photo)}
          placeholderImg={Images.defaultImage}
          resizeMode="cover"
          style={styles.photo}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.detail}>
            #{customerId}
          </Text>
          <Text numberOfLines={2} style={styles.detail}>
            {institute}
          </Text>
        </View>
      </Touchable>
      <Touchable
        accessibilityLabel={[t('WHITE_LABEL_16'), unread > 0 && badge].filter(Boolean).join(', ')}
        onPress={() => navigation.push(Screen.Announcement)}
        style={styles.bell}
      >
        <Image source={Images.whiteLabelAnnouncement} style={styles.bellIcon} />
        {unread > 0 && (
          <View style={styles.badge}>
            <Text style={styles.unread}>{badge}</Text>
          </View>
        )}
      </Touchable>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: space.l },
    student: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: space.m },
    photo: { borderRadius: radius.round, height: touchSize, width: touchSize },
    texts: { flex: 1 },
    name: { fontFamily: Fonts.bold, fontSize: textSize.heading },
    detail: { color: colors.grayShade63, fontSize: textSize.label },
    bell: {
      alignItems: 'center',
      backgroundColor: colors.primaryShadeLight,
      borderRadius: radius.round,
      height: touchSize,
      justifyContent: 'center',
      width: touchSize,
    },
    bellIcon: { height: 22, resizeMode: 'contain', tintColor: colors.blackDM1, width: 22 },
    badge: {
      alignItems: 'center',
      backgroundColor: colors.ansRed,
      borderRadius: radius.round,
      height: 25,
      justifyContent: 'center',
      minWidth: 25,
      position: 'absolute',
      right: -space.s,
      top: -space.s,
    },
    unread: { color: colors.white, fontFamily: Fonts.bold, fontSize: textSize.small },
  });
