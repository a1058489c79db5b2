import { singleChoice } from '@/components/answers';

import { ChoiceTask } from './ChoiceTask';

/** One right option of several. */
export const MCSA = () => <ChoiceTask kind={singleChoice} />;
