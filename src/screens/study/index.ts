export { StudyPlanScreen } from './plan/StudyPlanScreen';
export { StrategiesScreen } from './strategies/StrategiesScreen';
export { VocabBankCategoryScreen } from './vocabulary/VocabBankCategoryScreen';
export { VocabBankScreen } from './vocabulary/VocabBankScreen';
export { GrammarScreen, PredictionScreen, TemplateScreen } from './files/StudyFiles';
export { ScoreFeedbackReportScreen } from './feedback/ScoreFeedbackReportScreen';
