import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { AppRadioButton } from '../AppRadioButton';
import type { BlockProps } from './useQuestionList';

const options = [
  { value: 0, key: 'VEXA_233' },
  { value: 1, key: 'VEXA_234' },
  { value: 3, key: 'VEXA_224' },
] as const;

/** Practised questions, the others, or all. */
export function PracticeFilter({ color, list }: BlockProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {options.map(({ value, key }) => {
        const isSelected = value === list.state.practiceValue;
        return (
          <AppRadioButton
            key={key}
            radioButtonText={t(key)}
            isSelected={isSelected}
            disabled={(isSelected && !list.isMp3) || list.isLoading}
            onPressRadioButtonItem={() => void list.change({ practiceValue: value })}
            rootContainerStyle={styles.option}
            circleOuterContainerStyle={[styles.ring, isSelected && { borderColor: color }]}
            buttonText={[styles.label, isSelected && styles.selected]}
          />
        );
      })}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      columnGap: space.m,
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingHorizontal: space.l,
    },
    option: { flexShrink: 1, gap: space.s },
    ring: { borderColor: colors.themeGrayDM1, height: 20, width: 20 },
    label: { fontSize: textSize.label },
    selected: { fontFamily: Fonts.bold },
  });
