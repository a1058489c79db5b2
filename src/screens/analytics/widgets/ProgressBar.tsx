import { StyleSheet, View } from 'react-native';

import { type Colors, Opacity } from '@/common/palette';
import { radius, useStyles } from '@/common/theme';
import { ProgressBar as Bar } from '@/components/ProgressBar';

type Props = {
  name: string;
  color: string;
  /** Of the track, in per cent. */
  width?: number;
};

/** A bar with a knob at the end of its fill. */
export function ProgressBar({ name, color, width = 30 }: Props) {
  const styles = useStyles(myStyles);
  const fill = Math.min(100, Math.max(0, width));
  return (
    <View style={styles.box}>
      <Bar
        name={name}
        percentage={fill}
        color={color}
        trackColor={`${color}${Opacity[20]}`}
        style={styles.track}
      />
      <View
        style={[
          styles.knob,
          { backgroundColor: color, left: `${fill}%` },
          fill >= 5 && styles.onFill, // a short fill could not carry it
        ]}
      />
    </View>
  );
}

const KNOB = 14;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    box: { height: KNOB, justifyContent: 'center' },
    track: { height: 5 },
    knob: {
      borderColor: colors.white,
      borderRadius: radius.round,
      borderWidth: 3,
      height: KNOB,
      position: 'absolute',
      width: KNOB,
    },
    onFill: { marginLeft: -KNOB },
  });
