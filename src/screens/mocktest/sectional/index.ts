export { SectionalMockTestScreen } from './SectionalMockTestScreen';
