export { EachModuleTimeWithModuleName } from './EachModuleTimeWithModuleName';
export { ModuleNameAndPercentage } from './ModuleNameAndPercentage';
export { ModuleTimer } from './ModuleTimer';
export { ProgressBar } from './ProgressBar';
export { ScoreAndAttemptQuestions } from './ScoreAndAttemptQuestions';
