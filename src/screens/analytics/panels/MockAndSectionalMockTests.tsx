import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { testsTaken } from '@/api/records/analytics';
import type { Tell } from '@/common/useLoaded';
import { MTAndSMTSkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { TakenTests } from '../charts/TakenTests';
import { Panel } from '../Panel';

const load = (_days: number, tell: Tell) =>
  ask(EndPoints.MtSmtStatistics, null, { read: testsTaken, tell });

/** How many mock tests the student has taken, of the kinds that the institute offers. */
export function MockAndSectionalMockTests() {
  const t = useText();
  const settings = useAppSelector(({ Auth }) => Auth.instituteInfo?.settings);
  const isFull = settings?.mock_test === '1';
  const isSectional = settings?.section_mock_test === '1';
  if (!isFull && !isSectional) return null;
  return (
    <Panel title={t('VEXA_388')} load={load} placeholder={<MTAndSMTSkeleton />}>
      {(counts) => (
        <>
          {isFull && (
            <TakenTests
              title={t('VEXA_475')}
              taken={counts.mock_test_taken}
              open={counts.mock_test_available}
            />
          )}
          {isSectional && (
            <TakenTests
              title={t('VEXA_424')}
              taken={counts.section_mock_taken}
              open={counts.section_mock_test_available}
            />
          )}
        </>
      )}
    </Panel>
  );
}
