import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { radius, textSize, useTheme } from '@/common/theme';

import { Text } from './basics';

/** One answer option by its letter. */
export function OptionContainer({ value, backColor }: { value: string; backColor?: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.chip, { backgroundColor: backColor ?? colors.themeGreenDM2 }]}>
      <Text style={[styles.value, { color: colors.white }]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: radius.s,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  value: { fontFamily: Fonts.bold, fontSize: textSize.label },
});
