import { StyleSheet } from 'react-native';

import { ask } from '@/api/ask';
import { mockTestEndPoint } from '@/api/mockTestEndPoints';
import { mockTestAnalytics } from '@/api/records/analytics';
import { useParams } from '@/common/navigation';
import { space } from '@/common/theme';
import { useLoaded } from '@/common/useLoaded';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import {
  AllSubModuleNameDotSkeleton,
  AnalyticsPieChartSkeleton,
  AnalyticsPieMainEachSubSkeleton,
  AnalyticsPieMainModuleSkeleton,
} from '@/components/skeletons/analytics';
import { TryAgain } from '@/components/TryAgain';
import { useAppSelector } from '@/store';
import { useStudent } from '@/store/student';

import { ScoreAndAttemptQuestions } from '../widgets/ScoreAndAttemptQuestions';
import { AllModuleOverAllScore } from './AllModuleOverAllScore';
import { ModuleWiseScoreAndProgress } from './ModuleWiseScoreAndProgress';
import { sectionResults, startCase } from './report';
import { TimeTakenForTest } from './TimeTakenForTest';

/** How one finished mock test went, full or sectional. */
export function MockTestAndSectionalMockTestAnalyticsScreen() {
  const { student_mt_result_id, sectionalMockTestIndex } = useParams(
    'MockTestAndSectionalMockTestAnalyticsScreen',
  );
  const isMockTest = useAppSelector(({ MockTest }) => MockTest.isMockTest);
  const section = isMockTest ? undefined : sectionalMockTestIndex;
  const pteMode = useStudent(({ pte_mode }) => pte_mode ?? 0);
  const { data, isLoading, failure, reload } = useLoaded((tell) =>
    ask(
      mockTestEndPoint(isMockTest ? 'full' : 'sectional', 'analytics', pteMode),
      { student_mt_result_id },
      { read: mockTestAnalytics, tell },
    ),
  );
  return (
    <AppContainer isBottomSafeArea={false}>
      <AppButtonHeader
        isWhiteLabel
        isImageVisible={false}
        title={startCase(data?.mock_test_info.mock_test_name ?? '')}
      />
      <ScrollView contentContainerStyle={styles.page}>
        {isLoading && placeholders}
        {failure && <TryAgain failure={failure} onPress={() => void reload()} />}
        {data && (
          <>
            <AllModuleOverAllScore
              results={sectionResults(data, section)}
              overAllScore={data.overallScore}
            />
            {sectionResults(data, section).map((result) => (
              <ScoreAndAttemptQuestions key={result.section} {...result} />
            ))}
            <ModuleWiseScoreAndProgress scores={data.individualScore} section={section} />
            <TimeTakenForTest analytics={data} section={section} />
          </>
        )}
      </ScrollView>
    </AppContainer>
  );
}

const four = [0, 1, 2, 3];
const placeholders = (
  <>
    <AnalyticsPieChartSkeleton />
    {four.map((place) => (
      <AnalyticsPieMainModuleSkeleton key={place} />
    ))}
    {four.map((place) => (
      <AnalyticsPieMainEachSubSkeleton key={place} />
    ))}
    <AllSubModuleNameDotSkeleton />
  </>
);

const styles = StyleSheet.create({
  page: { gap: space.m, padding: 10, paddingBottom: space.xxl },
});
