import { performanceAnalytics } from './analytics';
import { mockTestList, sectionalMockTestList } from './mocktest';
import { questionListPage, questionSearchPage } from './question';
import { scoreCommentPage, scorePage } from './score';
import { materialList, studyPlanDashboard } from './study';

test.each(
  Object.entries({
    materialList,
    mockTestList,
    performanceAnalytics,
    questionListPage,
    questionSearchPage,
    scoreCommentPage,
    scorePage,
    sectionalMockTestList,
    studyPlanDashboard,
  }),
)('an empty list is a %s without entries, but not in a refusal', (_, read) => {
  expect(() => read([], 0)).not.toThrow();
  expect(() => read([], -1)).toThrow('The server sent');
});
