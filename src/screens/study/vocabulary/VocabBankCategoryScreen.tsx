import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { space, useTheme } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { VocabBankCategoryItemSkeleton } from '@/components/skeletons/lists';
import { useText } from '@/localisation';

import { LoadedView } from '../LoadedView';
import { useVocabBankCategory } from './useVocabBankCategory';
import { VocabBankCategoryItem } from './VocabBankCategoryItem';

const placeholders = Array.from({ length: 5 }, (_, place) => (
  <VocabBankCategoryItemSkeleton key={place} />
));

/** The student's own words, and those that the questions use. */
export function VocabBankCategoryScreen() {
  const t = useText();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  return (
    <AppContainer backgroundColor={colors.skyShade01DM2} barStyle="light-content">
      <AppButtonHeader color={colors.skyShade01DM2} isImageVisible={false} title={t('VEXA_122')} />
      <LoadedView
        loaded={useVocabBankCategory()}
        placeholders={<View style={[styles.grid, styles.placeholders]}>{placeholders}</View>}
      >
        {(categories) => (
          <ScrollView contentContainerStyle={styles.grid}>
            {categories.map((category) => (
              <VocabBankCategoryItem
                key={category.type}
                {...category}
                onPressCategory={() =>
                  navigation.navigate(Screen.VocabBankScreen, {
                    type: category.type,
                    name: category.title,
                  })
                }
              />
            ))}
          </ScrollView>
        )}
      </LoadedView>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    padding: space.l,
    rowGap: space.m,
  },
  /** They bring their own margins. */
  placeholders: { paddingHorizontal: space.m, rowGap: 0 },
});
