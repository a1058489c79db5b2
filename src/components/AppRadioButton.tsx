import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import type { Colors } from '@/common/palette';
import { radius, space, touchSize, useStyles } from '@/common/theme';

import { Text, Touchable } from './basics';

type FaceProps = {
  radioButtonText?: ReactNode;
  isSelected?: boolean;
  circleOuterContainerStyle?: StyleProp<ViewStyle>;
  buttonText?: StyleProp<TextStyle>;
};
type Props = FaceProps & {
  disabled?: boolean;
  onPressRadioButtonItem?: () => void;
  rootContainerStyle?: StyleProp<ViewStyle>;
};

/** One row of a list of which one is chosen. */
export function AppRadioButton({
  isSelected = false,
  disabled = false,
  onPressRadioButtonItem,
  rootContainerStyle,
  ...face
}: Props) {
  const styles = useStyles(myStyles);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={() => onPressRadioButtonItem?.()}
      style={[styles.row, rootContainerStyle]}
    >
      <RadioFace isSelected={isSelected} {...face} />
    </Touchable>
  );
}

/** What it looks like, for a choice that first opens a menu. */
export function RadioFace({
  radioButtonText,
  isSelected = false,
  circleOuterContainerStyle,
  buttonText,
}: FaceProps) {
  const styles = useStyles(myStyles);
  return (
    <>
      <RadioRing isSelected={isSelected} style={circleOuterContainerStyle} />
      <Text style={[styles.text, buttonText]}>{radioButtonText}</Text>
    </>
  );
}

type RingProps = { isSelected: boolean; style?: StyleProp<ViewStyle> };

export function RadioRing({ isSelected, style }: RingProps) {
  const styles = useStyles(myStyles);
  return <View style={[styles.ring, isSelected && styles.chosen, style]} />;
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: space.m, minHeight: touchSize },
    ring: {
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.round,
      borderWidth: 2,
      height: 21,
      width: 21,
    },
    chosen: { borderWidth: 6 },
    text: { flexShrink: 1 },
  });
