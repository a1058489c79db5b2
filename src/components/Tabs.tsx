import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles } from '@/common/theme';

import { ScrollView, Text, Touchable } from './basics';

type Props = {
  labels: string[];
  chosen: number;
  onPress(place: number): void;
  /** Equal halves of a pill, in place of a row that can be pushed sideways where it is too long for the screen. */
  isSwitch?: boolean;
};

/** The way from one page to the next ones, which belong together. */
export function Tabs({ labels, chosen, onPress, isSwitch = false }: Props) {
  const row = useStyles(rowStyles);
  const pill = useStyles(pillStyles);
  const styles = isSwitch ? pill : row;
  const tabs = labels.map((label, place) => {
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
  });
  if (isSwitch)
    return (
      <View accessibilityRole="tablist" style={pill.bar}>
        {tabs}
      </View>
    );
  return (
    <ScrollView
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={row.bar}
      style={row.strip}
    >
      {tabs}
    </ScrollView>
  );
}

const rowStyles = (colors: Colors) =>
  StyleSheet.create({
    strip: { flexGrow: 0, flexShrink: 0 },
    bar: { flexGrow: 1, gap: space.m, justifyContent: 'center', paddingHorizontal: space.l },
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

const pillStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      borderColor: colors.skyShade01DM2,
      borderRadius: touchSize / 2,
      borderWidth: 1,
      flexDirection: 'row',
      marginBottom: space.m,
      marginHorizontal: space.l,
      overflow: 'hidden',
    },
    tab: {
      alignItems: 'center',
      flex: 1,
      justifyContent: 'center',
      minHeight: touchSize,
      paddingHorizontal: space.m,
      paddingVertical: space.xs,
    },
    chosenTab: { backgroundColor: colors.skyShade01DM2 },
    label: { fontFamily: Fonts.medium, fontSize: textSize.label, textAlign: 'center' },
    chosen: { color: colors.white, fontFamily: Fonts.bold },
  });
