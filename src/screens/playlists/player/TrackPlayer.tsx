import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppContainer } from '@/components/AppContainer';

import { AudioControls } from './AudioControls';
import { usePlayerColors } from './playerColors';
import { QuestionContent } from './QuestionContent';
import { TrackPlayerHeader } from './TrackPlayerHeader';
import { Run, useTrackPlayer } from './useTrackPlayer';

/** Plays the questions of the list one after another, also with the phone in the pocket. */
export default function TrackPlayer() {
  const run = useTrackPlayer();
  const { section, page } = usePlayerColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <Run value={run}>
      <AppContainer backgroundColor={section} barStyle="light-content" isBottomSafeArea={false}>
        <LinearGradient colors={page} style={[styles.page, { paddingBottom: bottom }]}>
          <TrackPlayerHeader />
          <QuestionContent />
          <AudioControls />
        </LinearGradient>
      </AppContainer>
    </Run>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
