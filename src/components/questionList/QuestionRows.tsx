import { type ComponentRef, type ReactElement, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { QuestionListItem } from '@/api/records/question';
import { space } from '@/common/theme';

import { FlatList } from '../basics';
import { QuestionListForMP3Skeleton, QuestionListSkeleton } from '../skeletons/lists';
import { copies } from '../skeletons/pieces';
import { TryAgain } from '../TryAgain';
import type { BlockProps } from './useQuestionList';

export type RowsProps = {
  renderRow(item: QuestionListItem): ReactElement;
  /** When no question fits the filters. */
  empty: ReactElement;
  /** After the last row. */
  footer?: ReactElement;
};

type Props = Pick<BlockProps, 'list'> & RowsProps & { head: ReactElement };

/** The page in view. What stands above the rows scrolls away with them, or small phones would show two of them. */
export function QuestionRows({ list, head, renderRow, empty, footer }: Props) {
  const { isLoading, isMp3, failure } = list;
  const rows = (!isLoading && list.state.questionList) || [];
  const page = useRef<ComponentRef<typeof FlatList<QuestionListItem>>>(null);
  useEffect(() => {
    if (isLoading) page.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isLoading]);

  const Placeholder = isMp3 ? QuestionListForMP3Skeleton : QuestionListSkeleton;
  const notice = failure && <TryAgain failure={failure} onPress={() => void list.reload()} />;
  return (
    <FlatList
      ref={page}
      data={rows}
      keyExtractor={({ question_id }) => `${question_id}`}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={
        <>
          {head}
          {rows.length > 0 && notice}
        </>
      }
      ListHeaderComponentStyle={styles.head}
      ListEmptyComponent={
        isLoading ? (
          <View>
            {copies(20, () => (
              <Placeholder />
            ))}
          </View>
        ) : (
          <View style={styles.empty}>{notice ?? empty}</View>
        )
      }
      ListFooterComponent={rows.length > 0 ? footer : undefined}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  rows: { flexGrow: 1, gap: 10, padding: space.l },
  /** As wide as the page. */
  head: { marginHorizontal: -space.l, marginTop: -space.l },
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
