import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { replaceImageLink } from '@/common/utility/files';
import { Text } from '@/components/basics';
import { AudioProgressControl } from '@/components/scores/AudioProgressControl';
import { UserResponseSuggestion } from '@/components/scores/UserResponseSuggestion';
import { WordTimeLanguageContainer } from '@/components/scores/WordTimeLanguageContainer';
import { useText } from '@/localisation';
import { readPoints } from '@/marking/answerPoints';

import { EnablingSkillsPanel } from './EnablingSkillsPanel';
import { ScoreBlock } from './ScoreBlock';
import type { ScoreProps } from './scoreProps';
import { isIrrelevant, readWordCounts } from './spokenAnswer';
import { spokenSkills } from './spokenSkills';

type Props = ScoreProps & {
  /** The words were given, and are counted. */
  isCounted?: boolean;
};

/** What was said, how fluently and how clearly. */
export function SpokenScore({
  response,
  modalName,
  isFromScoreReport,
  isCounted,
  children,
}: Props) {
  const { colors } = useTheme();
  const { type } = modalName;
  const counts = isCounted && readWordCounts(response);
  const isOffPoint = isIrrelevant(type, response, isFromScoreReport);

  return (
    <>
      <ScoreBlock score={response} points={readPoints(type, response)}>
        <EnablingSkillsPanel skills={spokenSkills(type, response)} color={colors.themeOrangeDM1} />
      </ScoreBlock>
      {counts && (
        <WordTimeLanguageContainer
          fromSpeaking
          isTypeRAOrRS
          words={counts.total_word_count}
          time={counts.good_word_count}
          averageWord={counts.average_word_count}
          language={counts.bad_word_count}
        />
      )}
      {!(isFromScoreReport && isOffPoint) && children}
      {!!response.audio_mp3 && <Recording link={response.audio_mp3} />}
      <UserResponseSuggestion
        fromSpeaking
        isPracticeFromMobile={response.practice_from === 2}
        isIrrelevantContent={isOffPoint}
      />
    </>
  );
}

export const CountedScore = (props: ScoreProps) => <SpokenScore {...props} isCounted />;

/** Nothing shows of a recording in which there is nothing. */
function Recording({ link }: { link: string }) {
  const t = useText();
  const styles = useStyles(myStyles);
  const [isEmpty, setEmpty] = useState(false);
  if (isEmpty) return null;
  return (
    <View style={styles.recording}>
      <AudioProgressControl audio_mp3={replaceImageLink(link)} onEmpty={() => setEmpty(true)} />
      <Text style={styles.note}>{t('VEXA_247')}</Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    recording: { gap: space.s },
    note: { color: colors.grayShade63, fontSize: textSize.small },
  });
