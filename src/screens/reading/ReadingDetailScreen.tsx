import { BottomWritingItem } from '@/components/practice/BottomWritingItem';
import { SectionHost } from '@/components/practice/SectionHost';

import { MCSA } from './MCSA';

const tasks = { q_reading_mcsa: MCSA };

/** Where a student practises reading. */
export const ReadingDetailScreen = () => <SectionHost tasks={tasks} bar={<BottomWritingItem />} />;
