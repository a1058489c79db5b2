import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { textSize, touchSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../basics';
import { useSectionColor } from '../taskType';

/** "Beginning in 5 Sec", or another label. */
export function BeginningCountdown({ seconds, label }: { seconds: number; label?: string }) {
  const t = useText();
  const styles = useStyles(myStyles);
  const color = useSectionColor();
  return (
    <View style={styles.row} accessibilityRole="timer">
      {seconds !== 0 && (
        <Text style={styles.label}>
          {`${label ?? t('VEXA_285')} `}
          <Text style={[styles.seconds, { color }]}>{`${seconds} ${t('VEXA_106')}`}</Text>
        </Text>
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { alignItems: 'center', height: touchSize, justifyContent: 'center' },
    label: { color: colors.grayShade63, fontFamily: Fonts.medium, fontSize: textSize.body },
    seconds: { fontFamily: Fonts.bold, fontVariant: ['tabular-nums'] },
  });
