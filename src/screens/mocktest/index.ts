export { FullMockTestEndScreen } from './FullMockTestEndScreen';
export { FullMockTestListScreen } from './catalogue/FullMockTestListScreen';
export { MTInstructionScreen } from './start/MTInstructionScreen';
export { SystemRequirementScreen } from './start/SystemRequirementScreen';
