import { useState } from 'react';

import { ask } from '@/api/ask';
import { mockTestEndPoint } from '@/api/mockTestEndPoints';
import { mockTestList } from '@/api/records/mocktest';
import { whileBusyAtFirst } from '@/common/facades';
import { useAppNavigation } from '@/common/navigation';
import { anything } from '@/common/read';
import { Screen } from '@/common/screen';
import { showToast } from '@/common/toast';
import { useLoaded } from '@/common/useLoaded';
import { useVisits } from '@/common/useVisits';
import { requireOnline } from '@/common/utility/device';
import { text } from '@/localisation';
import { device } from '@/platform/device';
import { useStudent } from '@/store/student';

/** So many tests of their own students can have. */
const MOST = 5;

/** The full tests, anew on each visit and whenever the student turns to another tab. */
export function useMockTestList(index: number) {
  const navigation = useAppNavigation();
  const pte_mode = useStudent((student) => student.pte_mode) ?? 0;
  const [turned, setTurned] = useState({ index, times: 0 });
  if (turned.index !== index) setTurned({ index, times: turned.times + 1 });

  const loaded = useLoaded(
    (tell) => {
      const path = mockTestEndPoint('full', 'list', pte_mode);
      const wish = { read: mockTestList, codes: 'any', how: 'form', tell } as const;
      return ask(path, { device_id: device.system }, wish);
    },
    '',
    useVisits() + turned.times,
  );
  const { cyo_mock_test_list: own = [], mock_test_list: others = [] } = loaded.data ?? {};

  async function remove(mock_test_id: number) {
    if (!(await requireOnline())) return;
    const path = mockTestEndPoint('full', 'deleteComposed', pte_mode);
    const wish = { read: anything, how: 'form', tell: 'always' } as const;
    if (!(await whileBusyAtFirst(ask(path, { mock_test_id }, wish)))) return;
    showToast(text('VEXA_328'));
    await loaded.reload();
  }

  return {
    loaded: { ...loaded, data: [...own, ...others] },
    unfinished: loaded.data?.resume_test_count ?? 0,
    remove,
    compose() {
      if (own.length >= MOST) showToast(text('VEXA_740'));
      else navigation.navigate(Screen.QuestionPatternScreen);
    },
  };
}
