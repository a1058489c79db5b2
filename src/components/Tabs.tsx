import { StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles } from '@/common/theme';

import { ScrollView, Text, Touchable } from './basics';

type Props = { labels: string[]; chosen: number; onPress(place: number): void };

/** A row of tabs, which can be pushed sideways where it is too long for the screen. */
export function Tabs({ labels, chosen, onPress }: Props) {
  const styles = useStyles(myStyles);
  return (
    <ScrollView
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.strip}
    >
      {labels.map((label, place) => {
        const isChosen = place === chosen;
        return (
          <Touchable
            key={label}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => onPress(place)}
            style={[styles.tab, isChosen && styles.chosenTab]}
          >
            <Text style={[styles.label, isChosen && styles.chosen]}>{label}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    strip: { flexGrow: 0, flexShrink: 0 },
    row: { flexGrow: 1, gap: space.m, justifyContent: 'center', paddingHorizontal: space.l },
    tab: {
      alignItems: 'center',
      borderBottomWidth: 3,
      borderColor: colors.transparent,
      justifyContent: 'center',
      minHeight: touchSize,
      minWidth: touchSize,
    },
    chosenTab: { borderColor: colors.skyShade01DM2 },
    label: { color: colors.blackDM50, fontFamily: Fonts.medium, fontSize: textSize.label },
    chosen: { color: colors.skyShade01DM2, fontFamily: Fonts.bold },
  });
