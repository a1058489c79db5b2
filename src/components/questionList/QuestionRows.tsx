import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { QuestionListItem } from '@/api/records';
import { space, textSize } from '@/common/theme';
import { useText } from '@/localisation';

import { FlatList, Text, Touchable } from '../basics';
import type { BlockProps } from './useQuestionList';

type Props = BlockProps & {
  renderRow(item: QuestionListItem): ReactElement;
  /** When no question fits the filters. */
  empty: ReactElement;
  /** After the last row. */
  footer?: ReactElement;
};

/** The page in view. It is drawn anew for each page, and so begins at its top. */
export function QuestionRows({ color, list, renderRow, empty, footer }: Props) {
  const { questionList } = list.state;
  const failure = list.hasFailed ? <Failure color={color} list={list} /> : undefined;
  if (!questionList?.length) return <View style={styles.empty}>{failure ?? empty}</View>;
  return (
    <FlatList
      data={questionList}
      keyExtractor={({ question_id }) => `${question_id}`}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={failure}
      ListFooterComponent={footer}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
      style={styles.fill}
    />
  );
}

/** The rows, if any, are not those that the filters ask for: leads to another try. */
function Failure({ color, list }: BlockProps) {
  const t = useText();
  return (
    <Touchable onPress={() => void list.reload()} style={styles.failure}>
      <Text style={styles.failureText}>{t('VEXA_570')}</Text>
      <Text style={[styles.failureText, { color, textDecorationLine: 'underline' }]}>
        {t('VEXA_697')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  rows: { gap: 10, padding: space.l },
  failure: { alignItems: 'center', gap: space.xs, padding: space.m },
  failureText: { fontSize: textSize.label, textAlign: 'center' },
});
