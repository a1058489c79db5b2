import { useParams } from '@/common/navigation';

import { ScoreReport } from './ScoreReport';

export const MockTestScoreScreen = () => (
  <ScoreReport kind="full" {...useParams('MockTestScoreScreen')} />
);
export const SectionalMTScoreScreen = () => (
  <ScoreReport kind="sectional" {...useParams('SectionalMTScoreScreen')} />
);
