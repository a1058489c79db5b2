export { MockAndSectionalMockTests } from './MockAndSectionalMockTests';
export { PerformanceGraph } from './PerformanceGraph';
export { ProgressGraph } from './ProgressGraph';
export { StudyPlanAnalytics } from './StudyPlanAnalytics';
export { TimeOnEachModule } from './TimeOnEachModule';
export { TotalQuestionPracticeInOneDay } from './TotalQuestionPracticeInOneDay';
