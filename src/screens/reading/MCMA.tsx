import { severalChoices } from '@/components/answers';

import { ChoiceTask } from './ChoiceTask';

/** Several right options. */
export const MCMA = () => <ChoiceTask kind={severalChoices} isInRow />;
