import { StyleSheet, View } from 'react-native';

import { space } from '@/common/theme';
import { FlatList } from '@/components/basics';
import { MockTestQuestion } from '@/components/skeletons/lists';
import { TryAgain } from '@/components/TryAgain';

import { StartDialogs } from '../start/StartDialogs';
import { fullTestRules } from '../start/startRules';
import { useStartTest } from '../start/useStartTest';
import { CreateCard } from './CreateCard';
import { MockTestItem } from './MockTestItem';
import { useMockTestList } from './useMockTestList';

const placeholders = Array.from({ length: 20 }, (_, place) => <MockTestQuestion key={place} />);

/** The tests to take, the student's own first. `index` is the chosen tab. */
export function MockTestListScreen({ index }: { index: number }) {
  const { loaded, unfinished, compose, remove } = useMockTestList(index);
  const { start, ...flow } = useStartTest(fullTestRules, unfinished);
  if (loaded.isLoading) return <View style={styles.placeholders}>{placeholders}</View>;
  return (
    <>
      <FlatList
        data={loaded.data}
        keyExtractor={({ id }) => `${id}`}
        ListHeaderComponent={
          <>
            {loaded.failure && (
              <TryAgain failure={loaded.failure} onPress={() => void loaded.reload()} />
            )}
            <CreateCard onPress={compose} />
          </>
        }
        renderItem={({ item }) => (
          <MockTestItem
            item={item}
            onPressStart={() => void start(item)}
            onPressDelete={() => remove(item.id)}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <StartDialogs {...flow} />
    </>
  );
}

const styles = StyleSheet.create({
  /** They are a little narrower than their box, and stand where the tests will. */
  placeholders: { flex: 1, overflow: 'hidden', paddingHorizontal: 6 },
  list: { gap: space.m, padding: space.l, paddingBottom: space.xxl, paddingTop: 0 },
});
