import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { singleChoice } from '@/components/answers';
import { Text } from '@/components/basics';
import { OptionContainer } from '@/components/OptionContainer';
import { TaskAnswer } from '@/components/practice';

import { toPassage } from './passage';
import { ReadingTaskPage } from './ReadingTaskPage';
import { useReadingTask } from './useReadingTask';

/** One right option of several. */
export function MCSA() {
  const styles = useStyles(myStyles);
  const task = useReadingTask(singleChoice);
  const { detail, answer } = task.question ?? {};

  return (
    <ReadingTaskPage
      task={task}
      answer={
        <View style={styles.answer}>
          {answer?.options
            .filter(({ isRight }) => isRight)
            .map(({ letter }) => (
              <OptionContainer key={letter} value={letter} />
            ))}
        </View>
      }
    >
      <Text style={styles.passage}>{toPassage(detail?.qtext ?? '')}</Text>
      <Text style={styles.question}>{detail?.qdtext}</Text>
      <TaskAnswer kind={singleChoice} task={task} />
    </ReadingTaskPage>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    passage: { color: colors.blackShade20DM1, lineHeight: 28 },
    question: { color: colors.blackDM1, fontFamily: Fonts.semi_bold, fontSize: textSize.body },
    answer: { gap: space.s },
  });
