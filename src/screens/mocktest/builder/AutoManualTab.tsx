import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, touchSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';

const titles = { auto: 'Auto', manual: 'Manual' } as const;
type Mode = keyof typeof titles;

/** Turns between the two ways to fill a task type. */
export function AutoManualTab({ mode, onSwitch }: { mode: Mode; onSwitch(): void }) {
  const styles = useStyles(myStyles);
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {(['auto', 'manual'] as const).map((each) => {
        const isChosen = each === mode;
        return (
          <Touchable
            key={each}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={onSwitch}
            style={styles.tab}
          >
            <Text style={[styles.title, isChosen && styles.chosen]}>{titles[each]}</Text>
            <View style={[styles.bar, isChosen && styles.chosenBar]} />
          </Touchable>
        );
      })}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-evenly' },
    tab: { alignItems: 'center', gap: space.xs, justifyContent: 'center', minHeight: touchSize },
    title: { fontFamily: Fonts.semi_bold },
    chosen: { color: colors.skyShade01DM2 },
    bar: { height: 3, width: touchSize },
    chosenBar: { backgroundColor: colors.skyShade01DM2 },
  });
