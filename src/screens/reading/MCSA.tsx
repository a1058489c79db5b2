import { singleChoice } from '@/components/answers/choices';

import { ChoiceTask } from './ChoiceTask';

/** One right option of several. */
export const MCSA = () => <ChoiceTask kind={singleChoice} />;
