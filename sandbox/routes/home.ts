import type {
  MockTestStatistics,
  PopupRow,
  PracticeStatistics,
  StudentStatistics,
} from '../../src/api/records/index.ts';
import { success } from '../answers.ts';
import { type Calls, form, json } from '../calls.ts';
import { offered } from '../data/home.ts';
import { count, number, text } from '../fields.ts';

export const homeCalls: Calls = {
  getStudentStatistics: json({}, (_, { statistics }) =>
    statistics
      ? success<StudentStatistics>({
          updatedDate: new Date().toISOString().slice(0, 19).replace('T', ' '),
          statistics_data: statistics,
        })
      : success([]),
  ),
  getDashboardStatistics: json({}, () => success<PracticeStatistics>(offered)),
  'whitelabel/getWhitelabelMtSmtStatistics': json({}, (_, { statistics = offered }) =>
    success<MockTestStatistics>(statistics.mt_count),
  ),

  'whitelabel/getPopupData': form(
    { whitelabel_id: number },
    ({ whitelabel_id }, { record }, { popups }) =>
      success<PopupRow[]>(whitelabel_id === record.whitelabel_user_id ? popups : []),
  ),

  setScoreTarget: json(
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
