import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { Text } from '@/components/basics';
import { OptionContainer } from '@/components/OptionContainer';
import { markSingleChoice, type Option, toOptions } from '@/marking/choices';
import { writeScoreFraction } from '@/marking/scoreFraction';

import { ChoiceList } from './ChoiceList';
import { toPassage } from './passage';
import { ReadingTaskPage } from './ReadingTaskPage';
import { useReadingTask } from './useReadingTask';

type Answer = { options: Option[]; chosen?: string };

/** One right option of several. */
export function MCSA() {
  const styles = useStyles(myStyles);
  const task = useReadingTask<Answer>({
    begin: ({ answers }) => ({ options: toOptions(answers) }),
    isEmpty: ({ chosen }) => chosen === undefined,
    mark({ options, chosen = '' }) {
      const { points, ...marks } = markSingleChoice(options, chosen);
      return { ...marks, reading_id: writeScoreFraction(points) };
    },
  });
  const { detail, answer } = task.question ?? {};
  const options = answer?.options ?? [];

  return (
    <ReadingTaskPage
      task={task}
      answer={
        <View style={styles.answer}>
          {options
            .filter(({ isRight }) => isRight)
            .map(({ letter }) => (
              <OptionContainer key={letter} value={letter} />
            ))}
        </View>
      }
    >
      {detail && (
        <>
          <Text style={styles.passage}>{toPassage(detail.qtext)}</Text>
          <Text style={styles.question}>{detail.qdtext}</Text>
        </>
      )}
      <ChoiceList
        options={options}
        chosen={answer?.chosen === undefined ? [] : [answer.chosen]}
        onChoose={(chosen) => task.change({ options, chosen })}
        disabled={task.isLocked}
        isAnswerShown={task.isAnswerShown}
      />
    </ReadingTaskPage>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    passage: { color: colors.blackShade20DM1, lineHeight: 28 },
    question: { color: colors.themeGreenDM2, fontFamily: Fonts.semi_bold, fontSize: textSize.body },
    answer: { gap: space.s },
  });
