import { StyleSheet } from 'react-native';

import { space } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { useText } from '@/localisation';

import { MockAndSectionalMockTests } from './panels/MockAndSectionalMockTests';
import { PerformanceGraph } from './panels/PerformanceGraph';
import { ProgressGraph } from './panels/ProgressGraph';
import { StudyPlanAnalytics } from './panels/StudyPlanAnalytics';
import { TimeOnEachModule } from './panels/TimeOnEachModule';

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
