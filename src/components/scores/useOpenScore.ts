import type { QuestionDetail } from '@/api/records/question';
import type { ScoreRecord } from '@/api/records/score';
import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';

import { useTaskType } from '../taskType';

/** The score screens of the sections. */
export const scoreScreens = [
  Screen.SpeakingScoreDetailsScreen,
  Screen.WritingScoreDetailsScreen,
  Screen.ReadingScoreDetailsScreen,
  Screen.ListeningScoreScreen,
] as const;

/** Shows all that is known about a scored answer to the question that is open. */
export function useOpenScore() {
  const navigation = useAppNavigation();
  const modalName = useTaskType();
  return (response: ScoreRecord, question?: QuestionDetail) =>
    navigation.push(scoreScreens[modalName.activeIndex], {
      modalName,
      response,
      id: question?.hash_id,
    });
}
