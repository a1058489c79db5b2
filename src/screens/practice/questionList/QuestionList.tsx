import { StyleSheet, View } from 'react-native';

import type { QuestionListItem } from '@/api/records';
import { space, textSize } from '@/common/theme';
import { FlatList, Text, Touchable } from '@/components/basics';
import { badgesOf } from '@/components/practice';
import type { BlockProps } from '@/components/questionList';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { QuestionRow } from '../QuestionRow';
import { ReportQuestion } from '../ReportQuestion';

type Props = BlockProps & { onPressQuestion(id: number): void };

/** The page in view. It is drawn anew for each page, and so begins at its top. */
export function QuestionList({ color, list, onPressQuestion }: Props) {
  const t = useText();
  const { type, imageFile } = useAppSelector((state) => state.ActiveQuestion.activeSectionDetail);
  const { questionList, searchQuestion, predictValue } = list.state;
  const report = <ReportQuestion type={type} color={color} />;
  const failure = list.hasFailed ? <Failure color={color} list={list} /> : undefined;

  if (!questionList?.length)
    return (
      <View style={styles.empty}>
        {failure ?? (predictValue === 4 ? <Text>{t('VEXA_515')}</Text> : report)}
      </View>
    );
  return (
    <FlatList
      data={questionList}
      keyExtractor={({ question_id }) => `${question_id}`}
      renderItem={({ item }: { item: QuestionListItem }) => (
        <QuestionRow
          item={item}
          color={color}
          imageFile={imageFile}
          line={`${t('VEXA_203')}${item.hash_id}`}
          badges={badgesOf(item, t)}
          onPress={() => onPressQuestion(item.question_id)}
        />
      )}
      ListHeaderComponent={failure}
      ListFooterComponent={searchQuestion ? report : undefined}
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
