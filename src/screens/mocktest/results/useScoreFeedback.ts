import dayjs from 'dayjs';

import { ask } from '@/api/ask';
import { mockTestEndPoint } from '@/api/mockTestEndPoints';
import type { MockTestResultListItem } from '@/api/records/mockTestResult';
import { scoreFeedbackReport } from '@/api/records/study';
import { whileBusyAtFirst } from '@/common/facades';
import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { requireOnline } from '@/common/utility/device';
import { useStudent } from '@/store/student';

const ACADEMIC = 0;

/** The office judges the scores themselves in one form of the exam, and the attempt in the other. */
function feedbackFields(pte_mode: number, item: MockTestResultListItem) {
  const { id, mock_test_id, overall, speaking, writing, reading, listening } = item;
  if (pte_mode !== ACADEMIC) return { mock_test_id, student_mt_result_id: id };
  return {
    discourse: '',
    exam_date: dayjs().format('DD-MM-YYYY'),
    exam_type: 2,
    fluency: '',
    grammar: '',
    listening,
    overall,
    pronoun: '',
    reading,
    speaking,
    spelling: '',
    vocab: '',
    writing,
  };
}

/** Opens what the office says of the scores of a full test. */
export function useScoreFeedback() {
  const navigation = useAppNavigation();
  const pte_mode = useStudent((student) => student.pte_mode) ?? ACADEMIC;
  return async (item: MockTestResultListItem) => {
    if (!(await requireOnline())) return;
    const answer = await whileBusyAtFirst(
      ask(mockTestEndPoint('full', 'scoreFeedback', pte_mode), feedbackFields(pte_mode, item), {
        read: scoreFeedbackReport,
        how: 'form',
        tell: 'always',
      }),
    );
    if (answer) navigation.push(Screen.ScoreFeedbackReportScreen, { data: answer.data });
  };
}
