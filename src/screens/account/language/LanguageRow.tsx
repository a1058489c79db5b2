import { StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, touchSize, useStyles } from '@/common/theme';
import { AppRadioButton } from '@/components/AppRadioButton';
import { Text } from '@/components/basics';

import type { Language } from './languages';

type Props = { language: Language; isSelected: boolean; onSelect(language: Language): void };

/** Keeps the English name on the right of an Arabic one. */
const leftToRight = '\u200e';

export function LanguageRow({ language, isSelected, onSelect }: Props) {
  const styles = useStyles(myStyles);
  return (
    <AppRadioButton
      isSelected={isSelected}
      onPressRadioButtonItem={() => onSelect(language)}
      rootContainerStyle={styles.row}
      buttonText={styles.title}
      radioButtonText={
        <>
          {leftToRight + language.title}
          <Text style={[styles.subTitle, isSelected && styles.selected]}>{language.subTitle}</Text>
        </>
      }
    />
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { minHeight: touchSize + space.s, paddingHorizontal: space.l },
    title: { fontFamily: Fonts.medium },
    subTitle: { color: colors.grayShade63 },
    selected: { color: colors.blackDM1 },
  });
