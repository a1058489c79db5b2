import { useIsFocused } from '@react-navigation/native';

import { useText } from '@/localisation';

import { ScoreCards } from './ScoreCards';
import { useScoredTests } from './useScoredTests';

/** Its place among the tabs of the full tests. */
const OWN_TAB = 1;

/** What the student has reached in full tests. `index` is the chosen tab. */
export function MockTestScoreListScreen({ index }: { index: number }) {
  const t = useText();
  const isFocused = useIsFocused();
  const scores = useScoredTests('full', isFocused && index === OWN_TAB);
  return <ScoreCards kind="full" scores={scores} tests={scores.tests} emptyText={t('VEXA_515')} />;
}
