import { StyleSheet, View } from 'react-native';

import type { MockTestKind } from '@/api/mockTestEndPoints';
import type { MockTestResultListItem } from '@/api/records/mockTestResult';
import type { SectionIndex } from '@/common/taskTypes';
import { space } from '@/common/theme';
import { FlatList, Text } from '@/components/basics';
import { MockTestScore } from '@/components/skeletons/lists';
import { TryAgain } from '@/components/TryAgain';

import { MockTestScoreItem } from './MockTestScoreItem';
import type { ScoredTests } from './useScoredTests';

type Props = {
  scores: ScoredTests;
  /** Those of them that this list shows. */
  tests: MockTestResultListItem[];
  kind: MockTestKind;
  sectionalMockTestIndex?: SectionIndex;
  emptyText: string;
};

const placeholders = Array.from({ length: 10 }, (_, place) => <MockTestScore key={place} />);

/** Scored attempts, the newest first, with more of them as the student scrolls. */
export function ScoreCards({ scores, tests, kind, sectionalMockTestIndex, emptyText }: Props) {
  const { isLoadingFirst, isLoadingMore, isLoaded, isMore, failure, loadMore, retry } = scores;
  const isSearching = !tests.length && (isMore || isLoadingMore) && !failure;
  if (isLoadingFirst || isSearching || (!isLoaded && !failure))
    return <View style={styles.placeholders}>{placeholders}</View>;
  const notice = failure ? <TryAgain failure={failure} onPress={retry} /> : undefined;
  return (
    <FlatList
      data={tests}
      keyExtractor={({ id }) => `${id}`}
      renderItem={({ item }) => (
        <MockTestScoreItem
          item={item}
          kind={kind}
          sectionalMockTestIndex={sectionalMockTestIndex}
          onPressDelete={() => scores.remove(item.id)}
        />
      )}
      ListHeaderComponent={isLoaded ? undefined : notice}
      ListEmptyComponent={failure ? undefined : <Text style={styles.empty}>{emptyText}</Text>}
      ListFooterComponent={isLoadingMore ? <MockTestScore /> : isLoaded ? notice : undefined}
      onEndReached={() => isMore && !isLoadingMore && !failure && loadMore()}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, kind === 'sectional' && styles.underTabs]}
    />
  );
}

const styles = StyleSheet.create({
  placeholders: { flex: 1, overflow: 'hidden', paddingHorizontal: space.l },
  list: { gap: space.m, padding: space.l, paddingBottom: space.xxl, paddingTop: 0 },
  underTabs: { paddingTop: space.m },
  empty: { padding: space.xxl, textAlign: 'center' },
});
