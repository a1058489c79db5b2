import { StyleSheet } from 'react-native';

import { space } from '@/common/theme';
import { AppButtonHeader, AppContainer } from '@/components';
import { ScrollView } from '@/components/basics';
import { useText } from '@/localisation';

import {
  MockAndSectionalMockTests,
  PerformanceGraph,
  ProgressGraph,
  StudyPlanAnalytics,
  TimeOnEachModule,
} from './panels';

/** Where the student stands, and where the time goes. */
export function DetailAnalyticsScreen() {
  const t = useText();
  return (
    <AppContainer isBottomSafeArea={false}>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_716')} />
      <ScrollView contentContainerStyle={styles.page}>
        <ProgressGraph />
        <PerformanceGraph />
        <StudyPlanAnalytics />
        <TimeOnEachModule />
        <MockAndSectionalMockTests />
      </ScrollView>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: 10, paddingBottom: space.xxl },
});
