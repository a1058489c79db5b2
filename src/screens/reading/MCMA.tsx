import { severalChoices } from '@/components/answers/choices';

import { ChoiceTask } from './ChoiceTask';

/** Several right options. */
export const MCMA = () => <ChoiceTask kind={severalChoices} isInRow />;
