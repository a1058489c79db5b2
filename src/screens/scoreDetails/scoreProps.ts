import type { PropsWithChildren } from 'react';

import type { ScoreRecord } from '@/api/records/score';
import type { ScoreDetailsParams } from '@/common/navigation';

/** What a score is shown from. The answer itself stands in the middle of it. */
export type ScoreProps = PropsWithChildren<ScoreDetailsParams>;

export type AnswerProps = { score: ScoreRecord };
