import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { MyScore } from '@/store/myScore';

import { ScrollView, Text, Touchable } from '../../basics';

const bands = ['', '79', '65', '50', '35'] as const;

type Props = {
  /** The list is loading: nothing can be chosen. */
  isSkeleton: boolean;
};

/** Narrows everybody's scores to a band of points: their list loads anew. */
export function ScoreFilterAsperScore({ isSkeleton }: Props) {
  const styles = useStyles(myStyles);
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.MyScore.communityScoreFilterType);

  function onSelectFilter(communityScoreFilterType: (typeof bands)[number]) {
    if (communityScoreFilterType === chosen) return;
    dispatch(
      MyScore.actions.updateMyScoreList({
        communityScoreFilterType,
        isScoreFilterValueChanged: true,
        communityScoreData: [],
        isApiCallInitiallyCommunityScore: false,
      }),
    );
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.row}
    >
      {bands.map((band) => (
        <Touchable
          key={band}
          accessibilityRole="radio"
          aria-checked={band === chosen}
          disabled={isSkeleton}
          onPress={() => onSelectFilter(band)}
          style={styles.touch}
        >
          <View style={[styles.chip, band === chosen && styles.chosenChip]}>
            <Text style={[styles.label, band === chosen && styles.chosenLabel]}>
              {band || 'All Scores'}
            </Text>
          </View>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { gap: space.s },
    touch: { justifyContent: 'center', minHeight: touchSize, minWidth: touchSize },
    chip: {
      alignItems: 'center',
      borderColor: colors.themeOrangeDM1,
      borderRadius: radius.round,
      borderWidth: 1,
      paddingHorizontal: space.l,
      paddingVertical: space.xs,
    },
    chosenChip: { backgroundColor: colors.themeOrangeDM1 },
    label: { fontFamily: Fonts.medium, fontSize: textSize.label },
    chosenLabel: { color: colors.white },
  });
