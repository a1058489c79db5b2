import { StyleSheet, View } from 'react-native';

import { Const } from '@/common/constants';
import { space } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { FlatList } from '@/components/basics';
import { Strategies } from '@/components/skeletons/lists';
import { Tabs } from '@/components/Tabs';
import { useText } from '@/localisation';

import { LoadedView } from '../LoadedView';
import { LanguageMenu } from './LanguageMenu';
import { useStrategies } from './useStrategies';
import { VideoCard } from './VideoCard';

const placeholders = Array.from({ length: 20 }, (_, place) => <Strategies key={place} />);

/** The institute's videos about the exam. They open outside the app. */
export function StrategiesScreen() {
  useScreenEvent(Const.analytics.StrategiesScreen);
  const t = useText();
  const { categories, place, choose, videos, ...languages } = useStrategies();
  return (
    <AppContainer isBottomSafeArea={false}>
      <View style={styles.header}>
        <View style={styles.title}>
          <AppButtonHeader
            isWhiteLabel
            isBack={false}
            isImageVisible={false}
            title={t('VEXA_355')}
          />
        </View>
        <LanguageMenu {...languages} />
      </View>
      <Tabs labels={categories.map(({ nameKey }) => t(nameKey))} chosen={place} onPress={choose} />
      <LoadedView
        loaded={videos}
        placeholders={<View style={styles.placeholders}>{placeholders}</View>}
      >
        {(rows) => (
          <FlatList
            data={rows}
            numColumns={2}
            keyExtractor={(_, row) => `${row}`}
            renderItem={({ item }) => <VideoCard video={item} />}
            columnWrapperStyle={styles.row}
            contentContainerStyle={styles.videos}
          />
        )}
      </LoadedView>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', paddingRight: space.l },
  /** The title may use the room at the end of its bar. */
  title: { flex: 1, marginRight: -space.l },
  placeholders: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    overflow: 'hidden',
    padding: space.m,
  },
  videos: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  row: { justifyContent: 'space-between' },
});
