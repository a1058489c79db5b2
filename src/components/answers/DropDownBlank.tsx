import { Image, StyleSheet } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { Text } from '../basics';
import { PopupMenu } from '../PopupMenu';
import { RightWord, type Solution, useSolutionColor } from './RightWord';

type Props = {
  /** From 1, as screen readers count it. */
  number: number;
  options: readonly string[];
  /** The chosen one. */
  word?: string;
  minWidth: number;
  onChoose(word: string): void;
  isLocked: boolean;
  solution?: Solution;
};

/** It takes "Select Answer". */
const SHORTEST = 140;

/** A blank that opens the words it offers. */
export function DropDownBlank({
  number,
  options,
  word,
  minWidth,
  onChoose,
  isLocked,
  solution,
}: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const marked = useSolutionColor(solution);
  const color = marked ?? colors.blackDM1;
  const shown = word ?? t('VEXA_340');
  return (
    <>
      <PopupMenu
        accessibilityLabel={`${number}: ${shown}`}
        disabled={isLocked}
        items={options.map((label) => ({
          label,
          selected: label === word,
          onPress: () => onChoose(label),
        }))}
        style={[
          styles.blank,
          { minWidth: Math.max(SHORTEST, minWidth) },
          marked !== undefined && { borderColor: marked },
        ]}
      >
        <Text numberOfLines={1} style={[styles.word, { color }]}>
          {shown}
        </Text>
        <Image source={Images.arrowDown} tintColor={color} style={styles.arrow} />
      </PopupMenu>
      <RightWord solution={solution} />
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    blank: {
      alignItems: 'center',
      borderColor: colors.grayBorderColorDM1,
      borderRadius: radius.s,
      borderWidth: 1,
      flexDirection: 'row',
      gap: space.s,
      justifyContent: 'space-between',
      maxWidth: '100%',
      minHeight: 36,
      paddingHorizontal: space.s,
    },
    word: { flexShrink: 1, fontSize: textSize.label },
    arrow: { height: 12, resizeMode: 'contain', width: 12 },
  });
