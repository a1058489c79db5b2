import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';

import { Text } from '../../basics';
import type { Skill } from './scoreBadges';

type Props = {
  skill: Skill | 'sst' | 'ai';
  label: string;
  color: string;
  /** Where these are not of the badge's colour, or the label not grey. */
  borderColor?: string;
  labelColor?: string;
};

/** A pill with the sign of a skill. */
export function Badge({ skill, label, color, borderColor = color, labelColor }: Props) {
  const styles = useStyles(myStyles);
  return (
    <View style={[styles.pill, { borderColor }]}>
      <View style={[styles.circle, { backgroundColor: color }]}>
        <Image source={Images[skill]} style={styles.sign} />
      </View>
      <Text style={[styles.label, labelColor !== undefined && { color: labelColor }]}>{label}</Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    pill: {
      alignItems: 'center',
      borderRadius: radius.round,
      borderWidth: 1,
      flexDirection: 'row',
      gap: space.xs,
      paddingRight: space.s,
    },
    circle: {
      alignItems: 'center',
      borderRadius: radius.round,
      height: 20,
      justifyContent: 'center',
      width: 20,
    },
    sign: { height: textSize.small, resizeMode: 'contain', width: textSize.small },
    label: { color: colors.themeGrayDM1, fontFamily: Fonts.semi_bold, fontSize: textSize.small },
  });
