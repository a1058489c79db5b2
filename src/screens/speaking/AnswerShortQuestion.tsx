import { StyleSheet } from 'react-native';

import type { Colors } from '@/common/palette';
import { useStyles } from '@/common/theme';
import { Text } from '@/components/basics';

import { SpeakingPage } from './SpeakingPage';
import { useSpeakingTask } from './useSpeakingTask';

/** The student hears a question and answers in a word or two. */
export function AnswerShortQuestion() {
  const styles = useStyles(myStyles);
  const task = useSpeakingTask(({ answer }) => ({ answer }));
  const { transcript, answer } = task.question?.detail ?? {};
  return (
    <SpeakingPage
      task={task}
      answer={{
        text: (
          <>
            {`${transcript?.trimStart()}\n`}
            <Text style={styles.answer}>{answer?.trimStart()}</Text>
          </>
        ),
      }}
    />
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({ answer: { color: colors.greenShade5144 } });
