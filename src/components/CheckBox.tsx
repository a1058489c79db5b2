import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import { AllColor } from '@/common/palette';
import { radius, space, touchSize } from '@/common/theme';

import { Text, Touchable } from './basics';

type Props = {
  label: string;
  checked: boolean;
  onChange(checked: boolean): void;
  /** Of the box. */
  color: string;
  labelColor?: string;
};

/** What it looks like, for rows with a layout of their own. */
export const CheckBoxFace = ({ checked, color }: Pick<Props, 'checked' | 'color'>) => (
  <View style={[styles.box, { borderColor: color }, checked && { backgroundColor: color }]}>
    {checked && <Image source={Images.check} resizeMode="contain" style={styles.tick} />}
  </View>
);

export const CheckBox = ({ label, checked, onChange, color, labelColor }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={() => onChange(!checked)}
    style={styles.row}
  >
    <CheckBoxFace checked={checked} color={color} />
    <Text style={[styles.label, labelColor !== undefined && { color: labelColor }]}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: space.m, minHeight: touchSize },
  box: {
    alignItems: 'center',
    borderRadius: radius.s,
    borderWidth: 2,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  tick: { height: 16, tintColor: AllColor.white, width: 16 },
  label: { flexShrink: 1 },
});
