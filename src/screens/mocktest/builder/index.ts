export { AutoManualTabScreen } from './AutoManualTabScreen';
export { ManualQuestionSelectionScreen } from './ManualQuestionSelectionScreen';
export { QuestionPatternScreen } from './QuestionPatternScreen';
