import { paths } from '../../src/api/paths.ts';
import type {
  MockTestStatistics,
  PopupRow,
  PracticeStatistics,
  StudentStatistics,
} from '../../src/api/records/index.ts';
import { success } from '../answers.ts';
import { type Calls, form, json } from '../calls.ts';
import { type Question, questions } from '../data/questions.ts';
import { count, number, text } from '../fields.ts';
import type { Student } from '../state.ts';

const percentage = (part: number, whole: number) => Math.round((part / whole) * 100);

function mockTests({ full, sectional }: Student['mockTestsTaken']): MockTestStatistics {
  return {
    mock_test_taken: full,
    mock_test_available: 10 - full,
    total_mock_test: 10,
    section_mock_taken: sectional,
    section_mock_test_available: 20 - sectional,
    total_section_mock_test: 20,
  };
}

/** How far a student has come with all that there is. */
function statisticsOf(
  practised: ReadonlyMap<number, number>,
  taken: Student['mockTestsTaken'],
): PracticeStatistics {
  const done = ({ id }: Question) => practised.has(id);
  const section = (name: string) => {
    const all = questions.filter(({ type }) => type.startsWith(`q_${name}_`));
    const total_practiced = all.filter(done).length;
    return {
      total: all.length,
      total_practiced,
      total_percentage: percentage(total_practiced, all.length),
    };
  };
  const predictions = questions.filter(({ isPrediction }) => isPrediction);
  return {
    total: {
      total_prediction_questions: predictions.length,
      total_prediction_questions_percentage: percentage(
        predictions.filter(done).length,
        predictions.length,
      ),
      speaking: section('speaking'),
      writing: section('writing'),
      reading: section('reading'),
      listening: section('listening'),
    },
    mt_count: mockTests(taken),
  };
}

export const homeCalls: Calls = {
  [paths.getStudentStatistics]: json({}, (_, { practice: { practised }, mockTestsTaken }) =>
    practised.size
      ? success<StudentStatistics>({
          updatedDate: new Date().toISOString().slice(0, 19).replace('T', ' '),
          statistics_data: statisticsOf(practised, mockTestsTaken),
        })
      : success([]),
  ),
  [paths.getDashboardStatistics]: json({}, (_, { mockTestsTaken }) =>
    success<PracticeStatistics>(statisticsOf(new Map(), mockTestsTaken)),
  ),
  [paths.MtSmtStatistics]: json({}, (_, { mockTestsTaken }) =>
    success<MockTestStatistics>(mockTests(mockTestsTaken)),
  ),

  [paths.whiteLabelPopupData]: form(
    { whitelabel_id: number },
    ({ whitelabel_id }, { record }, { popups }) =>
      success<PopupRow[]>(whitelabel_id === record.whitelabel_user_id ? popups : []),
  ),

  [paths.setScoreTarget]: json(
    {
      overall_target: text,
      speaking_target: text,
      writing_target: text,
      reading_target: text,
      listening_target: text,
      is_pte_core: count,
    },
    ({ overall_target, is_pte_core, ...sections }, { record }) => {
      const exam = is_pte_core ? 'overall_target_pte_core' : 'overall_target';
      Object.assign(record, sections, { [exam]: overall_target });
      return success(null);
    },
  ),
};
