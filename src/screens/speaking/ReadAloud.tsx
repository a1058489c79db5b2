import { StyleSheet } from 'react-native';

import type { Colors } from '@/common/palette';
import { useStyles } from '@/common/theme';
import { Text } from '@/components/basics';
import { toParagraphs } from '@/marking/questionText';

import { ModelReading } from './ModelReading';
import { SpeakingPage } from './SpeakingPage';
import { useSpeakingTask } from './useSpeakingTask';

const passageOf = (html: string) => toParagraphs(html).join('\n\n');

/** The student reads a passage and then says it. */
export function ReadAloud() {
  const styles = useStyles(myStyles);
  const task = useSpeakingTask(({ qtext }) => ({
    answer: passageOf(qtext),
    countAverageWord: true,
  }));
  const { detail } = task.question ?? {};

  return (
    <SpeakingPage task={task}>
      {detail && (
        <>
          <Text style={styles.passage}>{passageOf(detail.qtext)}</Text>
          <ModelReading question={detail} isAnswering={task.isAnswering} />
        </>
      )}
    </SpeakingPage>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({ passage: { color: colors.blackShade20DM1, lineHeight: 28 } });
