import { Text } from '@/components/basics';
import { badgesOf } from '@/components/practice';
import { type BlockProps, QuestionRow, QuestionRows } from '@/components/questionList';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { ReportQuestion } from '../ReportQuestion';

type Props = BlockProps & { onPressQuestion(id: number): void };

/** The questions of the page, each with what the student has done with it. */
export function QuestionList({ color, list, onPressQuestion }: Props) {
  const t = useText();
  const { type, imageFile } = useAppSelector((state) => state.ActiveQuestion.activeSectionDetail);
  const report = <ReportQuestion type={type} color={color} />;
  return (
    <QuestionRows
      color={color}
      list={list}
      empty={list.state.predictValue === 4 ? <Text>{t('VEXA_515')}</Text> : report}
      footer={list.state.searchQuestion ? report : undefined}
      renderRow={(item) => (
        <QuestionRow
          item={item}
          color={color}
          imageFile={imageFile}
          line={`${t('VEXA_203')}${item.hash_id}`}
          badges={badgesOf(item, t)}
          onPress={() => onPressQuestion(item.question_id)}
        />
      )}
    />
  );
}
