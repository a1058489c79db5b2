import { StyleSheet } from 'react-native';

import type { Colors } from '@/common/palette';
import { textSize, useStyles, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { ErrorText } from '@/components/scores/ErrorText';
import { useResponseTitle } from '@/components/scores/ownScore';
import { ScorePanel } from '@/components/scores/ScorePanel';
import { UserResponseSuggestion } from '@/components/scores/UserResponseSuggestion';
import { WordTimeLanguageContainer } from '@/components/scores/WordTimeLanguageContainer';
import { useText } from '@/localisation';
import { readPoints } from '@/marking/answerPoints';

import { EnablingSkillsPanel } from './EnablingSkillsPanel';
import { ScoreBlock } from './ScoreBlock';
import type { AnswerProps, ScoreProps } from './scoreProps';
import { readTimeTaken } from './timeTaken';
import { readRemarks, writtenSkills } from './writtenSkills';

/** Essays, e-mails and summaries, marked by the server trait by trait. */
export function WrittenScore({ response, modalName, children }: ScoreProps) {
  const t = useText();
  const theme = useTheme();
  const styles = useStyles(myStyles);
  const { type, activeIndex } = modalName;
  const { speech_transcript } = response;
  const time = readTimeTaken(response).map((part) => part.padStart(2, '0'));

  return (
    <>
      <ScoreBlock score={response} points={readPoints(type, response)}>
        <EnablingSkillsPanel skills={writtenSkills(type, speech_transcript, theme)} />
      </ScoreBlock>
      <WordTimeLanguageContainer
        words={speech_transcript?.total_words}
        time={time.join(':') || '-'}
        language={speech_transcript?.response_lang}
      />
      <Text style={styles.hint}>{t('VEXA_336')}</Text>
      {(speech_transcript || activeIndex === 3) && (
        <>
          {children}
          <UserResponseSuggestion {...readRemarks(type, speech_transcript)} />
        </>
      )}
    </>
  );
}

/** Tells about each mistake that is tapped. */
export const WritingUserResponse = ({ score: { student_id, speech_transcript } }: AnswerProps) => (
  <ScorePanel title={useResponseTitle(student_id)}>
    <ErrorText
      markup={speech_transcript?.final_text_mobile}
      tooltips={speech_transcript?.wrong_tooltip}
    />
  </ScorePanel>
);

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    hint: { color: colors.grayShade63, fontSize: textSize.label, textAlign: 'center' },
  });
