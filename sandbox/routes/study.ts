import { paths } from '../../src/api/paths.ts';
import type {
  MaterialListItem,
  ScoreFeedbackReport,
  StrategyLanguage,
  StrategyVideo,
  StudyPlanDashboard,
} from '../../src/api/records/study.ts';
import { fileAddress, success } from '../answers.ts';
import { type Calls, form, json, mockTestCall } from '../calls.ts';
import { feedback, feedbackScores } from '../data/feedback.ts';
import { documentsOf } from '../data/materials.ts';
import { strategyLanguages, strategyVideos } from '../data/strategies.ts';
import { count, text } from '../fields.ts';
import { studyPlanOf } from '../studyPlan.ts';

export const studyCalls: Calls = {
  [paths.getStrategyLanguageList]: json({}, () => success<StrategyLanguage[]>(strategyLanguages)),
  [paths.strategyVideoList]: json(
    { category: text, language_id: count },
    ({ category, language_id }) => success<StrategyVideo[]>(strategyVideos(category, language_id)),
  ),

  [paths.dashboard]: json({}, (_, student) => success<StudyPlanDashboard>(studyPlanOf(student))),

  [paths.material]: form({ type: text }, ({ type }) =>
    success<{ material: MaterialListItem[] }>({
      material: documentsOf(type).map(({ name, status }) => ({
        course_file_name: name,
        course_file_path: fileAddress(`documents/${encodeURIComponent(name)}`),
        status,
      })),
    }),
  ),

  ...mockTestCall(
    'full',
    'scoreFeedback',
    form({}, (_, { record }) =>
      success<ScoreFeedbackReport>({
        ...feedback,
        [record.pte_mode === 1 ? 'student_mock_test_result' : 'results']: feedbackScores,
        show_target_score: '65',
      }),
    ),
  ),
};
