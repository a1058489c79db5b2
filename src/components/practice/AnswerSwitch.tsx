import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { touchSize } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../basics';
import { useSectionColor } from '../taskType';
import { Toggle } from '../Toggle';

type Props = {
  /** In place of "Answer". */
  label?: string;
  isOn: boolean;
  onChange(isOn: boolean): void;
  /** What it shows, beside the marks within the task. */
  children?: ReactNode;
};

/** Shows the answer, or the words of a recording, to who wants to see them. */
export function AnswerSwitch({ label, isOn, onChange, children }: Props) {
  const t = useText();
  const color = useSectionColor();
  const name = label ?? t('VEXA_135');
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.label}>{name}</Text>
        <Toggle accessibilityLabel={name} value={isOn} onValueChange={onChange} color={color} />
      </View>
      {isOn && children}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: touchSize,
  },
  label: { fontFamily: Fonts.semi_bold },
});
