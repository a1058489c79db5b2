export { StudyPlanScreen } from './plan/StudyPlanScreen';
export { StrategiesScreen } from './strategies/StrategiesScreen';
