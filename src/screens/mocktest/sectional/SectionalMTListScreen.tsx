import { StyleSheet, View } from 'react-native';

import type { SectionalMockTestList } from '@/api/records/mocktest';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { space } from '@/common/theme';
import { FlatList } from '@/components/basics';
import { SectionalMockTestQuestion } from '@/components/skeletons/lists';

import { StartDialogs } from '../start/StartDialogs';
import { sectionalTestRules } from '../start/startRules';
import { useStartTest } from '../start/useStartTest';
import { SectionalMockTestItem } from './SectionalMockTestItem';

type Props = { index: SectionIndex; isLoading: boolean; data?: SectionalMockTestList };

const placeholders = Array.from({ length: 20 }, (_, place) => (
  <SectionalMockTestQuestion key={place} />
));

/** The tests of one section. */
export function SectionalMTListScreen({ index, isLoading, data }: Props) {
  const { category } = sections[index];
  const unfinished = data?.[`${category}_resume_test_count`] ?? 0;
  const { start, ...flow } = useStartTest(sectionalTestRules(category), unfinished);
  if (isLoading) return <View style={styles.placeholders}>{placeholders}</View>;
  return (
    <>
      <FlatList
        data={data?.mock_test_list.filter(({ section_type }) => section_type === category)}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => (
          <SectionalMockTestItem item={item} type={category} onPressStart={() => start(item)} />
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
  placeholders: { flex: 1, overflow: 'hidden', paddingHorizontal: 6, paddingTop: space.l },
  list: { gap: space.m, padding: space.l, paddingBottom: space.xxl },
});
