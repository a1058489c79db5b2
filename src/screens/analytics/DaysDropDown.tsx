import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { Text } from '@/components/basics';
import { PopupMenu } from '@/components/PopupMenu';

type Props = {
  label?: string;
  daysArray: readonly number[];
  activeValue: number;
  onPressMenuItem(days: number): void;
};

/** For how many days back the figures are. */
export function DaysDropDown({ label = 'Days', daysArray, activeValue, onPressMenuItem }: Props) {
  const styles = useStyles(myStyles);
  const items = daysArray.map((days) => ({
    label: `${days}`,
    selected: days === activeValue,
    disabled: days === activeValue,
    onPress: () => onPressMenuItem(days),
  }));
  return (
    <PopupMenu accessibilityLabel={`${label}: ${activeValue}`} items={items} style={styles.touch}>
      {(isOpen) => (
        <>
          <Text style={styles.text}>{label}</Text>
          <View style={styles.button}>
            <Text style={styles.text}>{activeValue}</Text>
            <Image source={Images.arrowDown} style={[styles.arrow, isOpen && styles.turned]} />
          </View>
        </>
      )}
    </PopupMenu>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    touch: { alignItems: 'center', flexDirection: 'row', gap: space.s, minHeight: touchSize },
    text: { fontFamily: Fonts.medium, fontSize: textSize.label },
    button: {
      alignItems: 'center',
      borderColor: colors.grayShadeB2DM1,
      borderRadius: radius.s,
      borderWidth: 1,
      flexDirection: 'row',
      gap: space.s,
      paddingHorizontal: space.s,
      paddingVertical: space.xs,
    },
    arrow: { height: 10, resizeMode: 'contain', tintColor: colors.blackDM1, width: 10 },
    turned: { transform: [{ rotate: '180deg' }] },
  });
