import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import type { Option } from '@/marking/choices';

type Props = {
  options: readonly Option[];
  chosen: readonly string[];
  onChoose(letter: string): void;
  disabled: boolean;
  /** Colours what is right, and what was chosen wrongly. */
  isAnswerShown: boolean;
};

export function ChoiceList({ options, chosen, onChoose, disabled, isAnswerShown }: Props) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.list}>
      {options.map(({ letter, text, isRight }) => {
        const isChosen = chosen.includes(letter);
        return (
          <Touchable
            key={letter}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={disabled}
            onPress={() => onChoose(letter)}
            style={[
              styles.option,
              isChosen && styles.chosen,
              isAnswerShown && (isRight ? styles.right : isChosen && styles.wrong),
            ]}
          >
            <Text style={styles.text}>
              <Text style={styles.letter}>{`${letter} : `}</Text>
              {text}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    list: { gap: 10 },
    option: {
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 2,
      padding: space.l,
    },
    chosen: { borderColor: colors.themeGreen },
    right: { backgroundColor: colors.themeGreenLow },
    wrong: { backgroundColor: colors.redLow },
    text: { color: colors.darkBlueDM1, fontSize: textSize.label, lineHeight: 20 },
    letter: { fontFamily: Fonts.bold },
  });
