import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { radius, space, textSize, useTheme } from '@/common/theme';

import { Text } from './basics';

type Props = {
  value?: string;
  backColor?: string;
  /** For screen readers, where the colour says more than the letter. */
  label?: string;
};

/** One answer option by its letter. */
export function OptionContainer({ value = '', backColor, label }: Props) {
  const { colors } = useTheme();
  return (
    <View
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={[styles.chip, { backgroundColor: backColor ?? colors.themeGreenDM2 }]}
    >
      <Text style={[styles.value, { color: colors.white }]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: radius.s,
    flexShrink: 1,
    height: 42,
    justifyContent: 'center',
    marginRight: space.s,
    width: 42,
  },
  value: { fontFamily: Fonts.semi_bold, fontSize: textSize.heading },
});
