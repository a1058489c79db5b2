import { useRef } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { mockTestEndPoint, type MockTestKind } from '@/api/mockTestEndPoints';
import {
  type MockTestResultDetail,
  mockTestResultDetail,
  type MockTestStudentRecord,
  sharedScore,
} from '@/api/records/mockTestResult';
import { emitEvents, useAppEvent } from '@/common/events';
import { whileBusyAtFirst } from '@/common/facades';
import type { ScoredAttempt } from '@/common/navigation';
import { showToast } from '@/common/toast';
import { useLoaded } from '@/common/useLoaded';
import { requireOnline, tellFailure } from '@/common/utility/device';
import { text } from '@/localisation';
import { copyText } from '@/platform/clipboard';
import { useStudent } from '@/store/student';

import { resultKinds } from './resultKinds';

function isMarked({ mock_test_result: [result] }: MockTestResultDetail): boolean {
  const { overall, speaking, writing, reading, listening } = result ?? {};
  return [overall, speaking, writing, reading, listening].some((score) => score !== undefined);
}

/** The scores of an attempt, anew whenever one of its answers has been given again. */
export function useReport(kind: MockTestKind, { id, mock_test_id }: ScoredAttempt) {
  const pte_mode = useStudent((student) => student.pte_mode) ?? 0;
  const answers = useRef<MockTestStudentRecord[]>([]);

  const loaded = useLoaded(async (tell) => {
    const answer = await ask(
      mockTestEndPoint(kind, 'resultDetail', pte_mode),
      { student_mt_result_id: id, mock_test_id },
      { read: mockTestResultDetail, tell },
    );
    if (!answer) return undefined;
    if (!isMarked(answer.data)) {
      tell(text('VEXA_507'));
      return undefined;
    }
    // New scores may come without the answers: those that were there stay.
    if (answer.data.mock_test_student_records.length)
      answers.current = answer.data.mock_test_student_records;
    return { data: { ...answer.data, mock_test_student_records: answers.current } };
  }, `${id}`);
  useAppEvent(emitEvents.updateScoreAfterRedoQuestionForMTAndSMT, () => void loaded.reload());

  const [result] = loaded.data?.mock_test_result ?? [];

  async function share() {
    if (!result || !(await requireOnline())) return;
    const fields = { type: resultKinds[kind].shared, student_mt_result_id: result.id };
    const wish = { read: sharedScore, tell: 'always' } as const;
    const answer = await whileBusyAtFirst(ask(EndPoints.mockTestShareScore, fields, wish));
    if (!answer) return;
    if (await copyText(answer.data.share_url)) showToast(text('VEXA_746'));
    else await tellFailure();
  }

  return { ...loaded, result, share };
}
