import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Const, Permission, Utility } from '@/common';
import { useParams } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import type { TaskCode } from '@/common/taskTypes';
import { space, textSize, useStyles } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import {
  AiScorePracticeFrom,
  PermissionModal,
  UserResponseSuggestion,
  WordTimeLanguageContainer,
} from '@/components';
import { Text } from '@/components/basics';
import { AudioProgressControl } from '@/components/scores/AudioProgressControl';
import { ScoreBlock, ScorePage } from '@/components/scores/ScorePage';
import { SkillDials } from '@/components/scores/SkillDials';
import { useRedo } from '@/components/scores/useRedo';
import { useText } from '@/localisation';
import { readPoints } from '@/marking/answerPoints';

import {
  AnswerShortQuestionUserResponse,
  DescribeImageUserResponse,
  ReadAloudUserResponse,
  RepeatSentenceUserResponse,
  ReTellLectureUserResponse,
  SpeakingSectionEnablingSkills,
} from './scoreParts';
import { isIrrelevant, readSpokenAnswer, readWordCounts } from './spokenAnswer';

type Parts = {
  Response: ComponentType<{ finalTranscript: string; studentId: number }>;
  /** The words were given, and are counted. */
  isCounted?: true;
};

const partsOf: Partial<Record<TaskCode, Parts>> = {
  q_speaking_read_aloud: { Response: ReadAloudUserResponse, isCounted: true },
  q_speaking_repeat_sentence: { Response: RepeatSentenceUserResponse, isCounted: true },
  q_speaking_describe_image: { Response: DescribeImageUserResponse },
  q_speaking_retell: { Response: ReTellLectureUserResponse },
  q_speaking_respond_to_situation: { Response: ReTellLectureUserResponse },
  q_speaking_asq: { Response: AnswerShortQuestionUserResponse },
};

/** A spoken answer: its score, what it is made of, and what was heard. */
export default function SpeakingScoreDetailsScreen() {
  const params = useParams('SpeakingScoreDetailsScreen');
  const { response, modalName, isFromScoreReport } = params;
  const redo = useRedo(params);
  const [isRefused, setRefused] = useState(false);
  useScreenEvent(Const.analytics.SpeakingScoreDetailsScreen);

  const { type } = modalName;
  const parts = partsOf[type];
  const answer = readSpokenAnswer(response);
  const counts = parts?.isCounted && readWordCounts(response);
  const isOffPoint = isIrrelevant(type, response, isFromScoreReport);

  async function answerAgain() {
    if (!(await Permission.getRecordingPermissions())) return setRefused(true);
    const { countDown, recordLimit, recordCountDown } = Const.mockTestSpeaking[type] ?? {};
    redo({ category: 'speaking', question_type: type, countDown, recordLimit, recordCountDown });
  }

  return (
    <ScorePage
      section={0}
      id={params.id || response.questionInfo?.hash_id}
      params={params}
      onRedo={answerAgain}
    >
      <ScoreBlock>
        <AiScorePracticeFrom isPracticeFromComputer={response.practice_from === 1} />
        <SkillDials points={readPoints(type, response)} />
        <SpeakingSectionEnablingSkills
          content={answer.content}
          fluency={answer.fluency}
          pronoun={answer.pronoun}
          type={type === 'q_speaking_asq'}
          isRTS={type === 'q_speaking_respond_to_situation'}
        />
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
      {parts && !(isFromScoreReport && isOffPoint) && (
        <parts.Response finalTranscript={answer.finalTranscript} studentId={response.student_id} />
      )}
      {!!response.audio_mp3 && <Recording link={response.audio_mp3} />}
      <UserResponseSuggestion
        fromSpeaking
        isPracticeFromMobile={response.practice_from === 2}
        isIrrelevantContent={isOffPoint}
      />
      {isRefused && <PermissionModal onRequestClose={() => setRefused(false)} />}
    </ScorePage>
  );
}

/** Nothing shows of a recording in which there is nothing. */
function Recording({ link }: { link: string }) {
  const t = useText();
  const styles = useStyles(myStyles);
  const [isEmpty, setEmpty] = useState(false);
  if (isEmpty) return null;
  return (
    <View style={styles.recording}>
      <AudioProgressControl
        audio_mp3={Utility.replaceImageLink(link)}
        onEmpty={() => setEmpty(true)}
      />
      <Text style={styles.note}>{t('VEXA_247')}</Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    recording: { gap: space.s },
    note: { color: colors.themeGrayDM1, fontSize: textSize.small },
  });
