import { useEffect } from 'react';
import { Platform } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider, KeyboardToolbar } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { CommonStyles } from '@/common/commonStyles';
import { Player } from '@/common/facades';
import { runtime, useUpdateOffered } from '@/common/runtime';
import { AudioPlayer } from '@/components/practice/AudioPlayer';
import { VoiceComponent } from '@/components/practice/VoiceComponent';
import { store } from '@/store';

import './browser';
import { useForegroundState, useDeviceTheme } from './device';
import { playbackService } from './playbackService';
import { registerForPush } from './registration';
import { StartComponent } from './start/StartComponent';
import { useUpdateCheck } from './start/useUpdateCheck';
import { offerStoreUpdate } from './updates';

playbackService();

/** All that the first screen needs is asked for at once, while the opening picture shows. */
export default function Root() {
  const isUpdateChecked = useUpdateCheck();
  const isVisibleCodePushModal = useUpdateOffered();
  useDeviceTheme();
  useForegroundState();

  useEffect(() => {
    void registerForPush();
    void offerStoreUpdate();
  }, []);

  return (
    <Provider store={store}>
      <GestureHandlerRootView style={CommonStyles.flex}>
        <KeyboardProvider>
          <SafeAreaProvider>
            <StartComponent
              isUpdateChecked={isUpdateChecked}
              isVisibleCodePushModal={isVisibleCodePushModal}
              onCloseCodePushModal={() => (runtime.codePush = false)}
            />
            <VoiceComponent />
            <AudioPlayer ref={Player.setAudioRef} />
          </SafeAreaProvider>
          {Platform.OS === 'ios' && <KeyboardToolbar doneText="Done" />}
        </KeyboardProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
