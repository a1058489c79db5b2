import type { MockTestKind } from '@/api/mockTestEndPoints';
import { Const } from '@/common/constants';
import { Screen } from '@/common/screen';
import type { TextKey } from '@/localisation';

type ResultKind = {
  /** How the analytics of a result tell the kinds apart. */
  type: 0 | 1;
  /** How the server tells them apart when a report is shared. */
  shared: string;
  titleKey: TextKey;
  event: string;
  report: 'MockTestScoreScreen' | 'SectionalMTScoreScreen';
};

/** In what the results of full and of sectional tests differ. */
export const resultKinds: Record<MockTestKind, ResultKind> = {
  full: {
    type: 0,
    shared: 'fmt',
    titleKey: 'VEXA_517',
    event: Const.analytics.MockTestScoreScreen,
    report: Screen.MockTestScoreScreen,
  },
  sectional: {
    type: 1,
    shared: 'smt',
    titleKey: 'VEXA_576',
    event: Const.analytics.SectionalMTScoreScreen,
    report: Screen.SectionalMTScoreScreen,
  },
};
