import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import { paragraphOrder } from '@/components/answers/paragraphOrder';
import { Text } from '@/components/basics';
import { OptionContainer } from '@/components/OptionContainer';
import { TaskAnswer } from '@/components/practice/TaskAnswer';
import { useText } from '@/localisation';
import { inRightOrder } from '@/marking/order';

import { ReadingTaskPage } from './ReadingTaskPage';
import { useReadingTask } from './useReadingTask';

/** Paragraphs to put in order. */
export default function ReorderParagraphs() {
  const t = useText();
  const styles = useStyles(myStyles);
  const task = useReadingTask(paragraphOrder);
  return (
    <ReadingTaskPage
      task={task}
      answer={
        <View style={styles.answer}>
          {inRightOrder(task.question?.answer ?? []).map(({ letter }) => (
            <OptionContainer key={letter} value={letter} />
          ))}
        </View>
      }
    >
      <TaskAnswer kind={paragraphOrder} task={task} />
      <Text style={styles.hint}>{t('VEXA_344')}</Text>
    </ReadingTaskPage>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    answer: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
    hint: { color: colors.themeGrayDM1, textAlign: 'center' },
  });
