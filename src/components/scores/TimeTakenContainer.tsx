import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../basics';

type Props = { minute?: number | string; second?: number | string };

export function TimeTakenContainer({ minute = 0, second = 0 }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const columns = [
    [t('VEXA_146'), minute],
    ['', ':'],
    [t('VEXA_147'), second],
  ];
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{t('VEXA_145')}</Text>
      <View style={styles.time}>
        {columns.map(([label, value]) => (
          <View key={label} style={styles.column}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    block: { alignItems: 'center', gap: space.m },
    title: { fontFamily: Fonts.semi_bold, textAlign: 'center' },
    time: { flexDirection: 'row', justifyContent: 'space-between', maxWidth: 280, width: '60%' },
    column: { alignItems: 'center', gap: space.xs },
    label: { color: colors.grayShade63, fontSize: textSize.label },
    value: { fontFamily: Fonts.bold, fontSize: textSize.title },
  });
