import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/common/theme';
import { type AnswerKind, type Draft, WordCount } from '@/components/answers';
import { AnswerClock, Line, TaskAnswer, TaskPage, useSectionColor } from '@/components/practice';

import { useWritingTask } from './useWritingTask';

type Props = {
  kind: AnswerKind<Draft>;
  /** What there is. */
  seconds: number;
  /** Shows the question's text. */
  prompt(html: string): ReactNode;
};

/** A text to answer, a clock and a box to write in. */
export function WritingTask({ kind, seconds, prompt }: Props) {
  const styles = useStyles(myStyles);
  const color = useSectionColor();
  const task = useWritingTask(kind, seconds);
  const { question } = task;
  return (
    <TaskPage task={task}>
      {question && prompt(question.detail.qtext)}
      <Line />
      <View>
        <View style={styles.row}>
          <AnswerClock clock={task.clock} />
          {question && <WordCount draft={question.answer} color={color} />}
        </View>
        <TaskAnswer kind={kind} task={task} />
      </View>
    </TaskPage>
  );
}

const myStyles = () =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
  });
