import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../../basics';
import type { Skill } from './scoreBadges';

type Props = {
  skill: Skill | 'sst' | 'ai';
  label: string;
  color: string;
  /** Where these are not of the badge's colour, or the label not grey. */
  borderColor?: string;
  labelColor?: string;
  /** In place of the label, for screen readers. */
  name?: string;
};

/** A pill with the sign of a skill. */
export function Badge({ skill, label, color, borderColor = color, labelColor, name }: Props) {
  const styles = useStyles(myStyles);
  return (
    <View
      accessible={name !== undefined}
      accessibilityLabel={name}
      style={[styles.pill, { borderColor }]}
    >
      <View style={[styles.circle, { backgroundColor: color }]}>
        <Image source={Images[skill]} style={styles.sign} />
      </View>
      <Text style={[styles.label, labelColor !== undefined && { color: labelColor }]}>{label}</Text>
    </View>
  );
}

const skillNames = {
  s: 'VEXA_98',
  w: 'VEXA_96',
  r: 'VEXA_95',
  l: 'VEXA_97',
  sst: 'VEXA_97',
  sc: 'VEXA_178',
} as const;
type PointsProps = Omit<Props, 'name' | 'skill'> & { skill: keyof typeof skillNames };

/** The points in a skill: "29/90", read out as "Reading 29 of 90". */
export function PointsBadge(props: PointsProps) {
  const t = useText();
  return (
    <Badge {...props} name={`${t(skillNames[props.skill])} ${props.label.replace('/', ' of ')}`} />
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
