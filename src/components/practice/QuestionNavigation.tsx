import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';

import { Text, Touchable } from '../basics';
import { useSectionColor } from '../taskType';
import { FilterIconButton } from './FilterIconButton';
import type { QuestionBar } from './useQuestionBar';

const arrows = {
  previous: { label: 'Previous question', image: Images.left, plain: Images.leftArrow },
  next: { label: 'Next question', image: Images.right, plain: Images.rightArrow },
};

type Props = {
  bar: QuestionBar;
  /** Stands above the position. */
  children?: ReactNode;
};

/** The arrows and the dice under a question. */
export function QuestionNavigation({ bar, children }: Props) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const color = useSectionColor();

  const arrow = (way: 'previous' | 'next') => {
    const { label, image, plain } = arrows[way];
    const can = bar.canGo(way);
    return (
      <Touchable
        accessibilityLabel={label}
        disabled={!can || bar.isGoing}
        onPress={() => bar.go(way)}
        style={styles.touch}
      >
        {can ? (
          <View style={[styles.arrow, { backgroundColor: color }]}>
            <Image source={image} style={styles.icon} tintColor={colors.white} />
          </View>
        ) : (
          <Image source={plain} style={[styles.arrow, styles.plain]} />
        )}
      </Touchable>
    );
  };

  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <FilterIconButton />
        {arrow('previous')}
      </View>
      <View style={styles.middle}>
        {children}
        {/* A question that is continued may have left its list. */}
        <Text style={styles.position}>{`${bar.position + 1 || '–'} of ${bar.total}`}</Text>
      </View>
      <View style={[styles.side, styles.right]}>
        {arrow('next')}
        <Touchable
          accessibilityLabel="Any question"
          disabled={!bar.canGo('shuffle') || bar.isGoing}
          onPress={() => bar.go('shuffle')}
          style={styles.touch}
        >
          <Image
            source={Images.shuffle}
            style={styles.icon}
            tintColor={bar.canGo('shuffle') ? colors.grayShade67DM1 : colors.grayShade67DM2}
          />
        </Touchable>
      </View>
    </View>
  );
}

const myStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: space.m },
    side: { flexDirection: 'row', width: '30%' },
    right: { justifyContent: 'flex-end' },
    middle: { alignItems: 'center', flex: 1 },
    position: {
      color: colors.themeGrayDM1,
      fontFamily: Fonts.bold,
      fontSize: textSize.label,
    },
    touch: {
      alignItems: 'center',
      height: touchSize,
      justifyContent: 'center',
      width: touchSize,
    },
    arrow: {
      alignItems: 'center',
      borderRadius: 16,
      height: 32,
      justifyContent: 'center',
      width: 32,
    },
    /** Its light grey would be the brightest thing on a dark bar. */
    plain: { opacity: dark ? 0.4 : 1 },
    icon: { height: 20, resizeMode: 'contain', width: 20 },
  });
