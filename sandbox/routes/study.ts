import { paths } from '../../src/api/paths.ts';
import type {
  StrategyLanguage,
  StrategyVideo,
  StudyPlanDashboard,
} from '../../src/api/records/index.ts';
import { success } from '../answers.ts';
import { type Calls, json } from '../calls.ts';
import { strategyLanguages, strategyVideos } from '../data/strategies.ts';
import { count, text } from '../fields.ts';
import { studyPlanOf } from '../studyPlan.ts';

export const studyCalls: Calls = {
  [paths.getStrategyLanguageList]: json({}, () => success<StrategyLanguage[]>(strategyLanguages)),
  [paths.strategyVideoList]: json(
    { category: text, language_id: count },
    ({ category, language_id }) => success<StrategyVideo[]>(strategyVideos(category, language_id)),
  ),

  [paths.dashboard]: json({}, (_, student) => success<StudyPlanDashboard>(studyPlanOf(student))),
};
