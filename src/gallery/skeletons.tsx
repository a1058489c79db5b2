import type { ComponentType } from 'react';
import { View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { space, textSize, useTheme } from '@/common/theme';
import { ScrollView, Text } from '@/components/basics';
import * as analytics from '@/components/skeletons/analytics';
import * as lists from '@/components/skeletons/lists';

/** Those that stand two in a row. */
const pairs = ['Strategies', 'BlogList', 'VocabBankCategoryItemSkeleton'];

export default function Skeletons() {
  const { colors } = useTheme();
  return (
    <ScrollView
      style={{ backgroundColor: colors.whiteDM4 }}
      contentContainerStyle={{ gap: space.l }}
    >
      {Object.entries<ComponentType>({ ...lists, ...analytics }).map(([name, Skeleton]) => (
        <View key={name} style={{ gap: space.s }}>
          <Text style={{ fontFamily: Fonts.semi_bold, fontSize: textSize.small }}>{name}</Text>
          <View style={pairs.includes(name) && { flexDirection: 'row' }}>
            <Skeleton />
            <Skeleton />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}
