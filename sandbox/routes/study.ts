import type { StrategyLanguage, StrategyVideo } from '../../src/api/records/index.ts';
import { success } from '../answers.ts';
import { type Calls, json } from '../calls.ts';
import { strategyLanguages, strategyVideos } from '../data/strategies.ts';
import { count, text } from '../fields.ts';

export const studyCalls: Calls = {
  'strategy_video/languageList': json({}, () => success<StrategyLanguage[]>(strategyLanguages)),
  'strategy_video/list': json({ category: text, language_id: count }, ({ category, language_id }) =>
    success<StrategyVideo[]>(strategyVideos(category, language_id)),
  ),
};
