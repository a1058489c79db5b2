import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';

type Props = {
  section: SectionIndex;
  moduleTime: string;
  isMinuteSecondTextVisible?: boolean;
  /** A second time, such as "10:00/20:00". */
  sstTime?: string;
};

/** The time that a section took. */
export function ModuleTimer({
  section,
  moduleTime,
  isMinuteSecondTextVisible = false,
  sstTime = '',
}: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  const { nameKey, icon, colorKey } = sections[section];
  const color = colors[colorKey];
  return (
    <View style={[styles.tile, { backgroundColor: color }]}>
      <View style={styles.square}>
        <Image source={icon} style={[styles.icon, { tintColor: color }]} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{t(nameKey)}</Text>
        <Text numberOfLines={2} style={styles.time}>
          {moduleTime}
        </Text>
        {isMinuteSecondTextVisible && <Text style={styles.small}>MM:SS</Text>}
        {sstTime !== '' && <Text style={styles.small}>{sstTime}</Text>}
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    tile: {
      alignItems: 'center',
      borderRadius: radius.m,
      flexBasis: '45%',
      flexDirection: 'row',
      flexGrow: 1,
      gap: space.xs,
      minHeight: 62,
      padding: space.s,
    },
    square: {
      alignItems: 'center',
      backgroundColor: colors.white,
      borderRadius: radius.s,
      height: 36,
      justifyContent: 'center',
      width: 36,
    },
    icon: { height: '60%', resizeMode: 'contain', width: '60%' },
    texts: { flex: 1 },
    name: { color: colors.white, fontFamily: Fonts.semi_bold, fontSize: textSize.label },
    time: { color: colors.white, fontFamily: Fonts.bold, fontSize: textSize.small },
    small: { color: colors.white, fontFamily: Fonts.medium, fontSize: textSize.small },
  });
