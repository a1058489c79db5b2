import { BottomWritingItem, SectionHost } from '@/components/practice';

import { MCSA } from './MCSA';

const tasks = { q_reading_mcsa: MCSA };

/** Where a student practises reading. */
export const ReadingDetailScreen = () => <SectionHost tasks={tasks} bar={<BottomWritingItem />} />;
