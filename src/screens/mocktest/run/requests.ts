import { ask } from '@/api/ask';
import type { Fields } from '@/api/fields';
import {
  mockTestEndPoint,
  type MockTestKind,
  type MockTestOperation,
} from '@/api/mockTestEndPoints';
import { type MockTestData, mockTestData } from '@/api/records/mocktest';
import { anything } from '@/common/read';
import { tellFailure } from '@/common/utility/device';

import { runningIds, runningTest } from '../runningTest';

/** The running test as the server has it by now. */
export async function loadTest(): Promise<MockTestData | undefined> {
  const { kind, data, test, pte_mode } = runningTest();
  const path = mockTestEndPoint(kind, 'load', pte_mode);
  const wish = { read: mockTestData, how: 'form', tell: 'always' } as const;
  const answer = await ask(path, { mock_test_id: test?.id }, wish);
  const attempt = answer?.data.studentMockTestResult;
  if (!answer || !attempt) return undefined;
  if (!attempt.is_requirement_complete) {
    await tellFailure();
    return undefined;
  }
  const writing_language = attempt.writing_language ?? data?.studentMockTestResult.writing_language;
  return { ...answer.data, studentMockTestResult: { ...attempt, writing_language } };
}

/** Tells the server how far the student is in the running test. */
export function tellServer<Kind extends MockTestKind>(
  kind: Kind,
  operation: MockTestOperation<Kind>,
  fields: Fields,
  tell: 'always' | false = false,
) {
  const path = mockTestEndPoint(kind, operation, runningTest().pte_mode);
  return ask(path, { ...runningIds(), ...fields }, { read: anything, how: 'form', tell });
}
