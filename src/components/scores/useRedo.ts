import { type RedoPayload, type ScoreDetailsParams, useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';

/** What each section knows about its own task. */
type Task = Omit<
  RedoPayload,
  | 'question_id'
  | 'sub_category'
  | 'student_mt_result_id'
  | 'mock_test_id'
  | 'mockTestName'
  | 'mock_id'
>;

/** Opens the question of a mock test once more, in place of its score: the way back leads to the report. */
export function useRedo(params: ScoreDetailsParams) {
  const navigation = useAppNavigation();
  const { response, student_mt_result_id, mock_test_id, mockTestName } = params;

  return (task: Task) =>
    navigation.replace(Screen.RedoForMockTestScreen, {
      payload: {
        ...task,
        question_id: response.questionInfo?.question_id,
        sub_category: response.sub_category,
        student_mt_result_id,
        mock_test_id,
        mockTestName,
        mock_id: response.id,
      },
    });
}
