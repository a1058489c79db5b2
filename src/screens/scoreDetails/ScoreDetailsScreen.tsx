import { StyleSheet } from 'react-native';

import { Const } from '@/common/constants';
import { useParams } from '@/common/navigation';
import { sectionColor } from '@/common/palette';
import { space, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { ScoreDisappear } from '@/components/scores/ScoreDisappear';
import { scoreScreens } from '@/components/scores/useOpenScore';
import { UserScoreProfile } from '@/components/scores/UserScoreProfile';
import { useStudent } from '@/store/student';

import { Redo } from './Redo';
import { taskScores } from './taskScores';

/** One scored answer: who gave it, what it was worth and why, and until when it is kept. */
export function ScoreDetailsScreen() {
  const params = useParams('ReadingScoreDetailsScreen');
  const { response, modalName, isRedoVisible } = params;
  const { Score, Answer } = taskScores[modalName.type];
  const theme = useTheme();
  const color = sectionColor(theme, modalName.activeIndex);
  const student_name = useStudent((student) => student.student_name);
  useScreenEvent(Const.analytics[scoreScreens[modalName.activeIndex]]);

  return (
    <AppContainer
      backgroundColor={color}
      barStyle="light-content"
      bottomColor={theme.colors.whiteDM2}
    >
      <AppButtonHeader
        title={`#${params.id || response.questionInfo?.hash_id || ''}`}
        color={color}
        isImageVisible={false}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <UserScoreProfile sectionData={response} userData={{ student_name }} route={params} />
        <Score {...params}>
          <Answer score={response} />
        </Score>
        <ScoreDisappear studentId={response.student_id} date={response.created_at} />
        {isRedoVisible && <Redo {...params} />}
      </ScrollView>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: {
    alignSelf: 'center',
    gap: space.l,
    maxWidth: 760,
    padding: space.l,
    paddingBottom: space.xxl,
    width: '100%',
  },
});
