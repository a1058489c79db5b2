import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider, KeyboardToolbar } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { CommonStyles } from '@/common';
import { Player } from '@/common/facades';
import { runtime } from '@/common/runtime';
import { AudioPlayer, VoiceComponent } from '@/components';
import { splash } from '@/platform/splash';
import { store } from '@/store';

import './browser';
import { useForegroundState, useDeviceTheme } from './device';
import { playbackService } from './playbackService';
import { registerForPush, restoreLanguage } from './registration';
import { StartComponent } from './start/StartComponent';
import { Starting } from './start/Starting';
import { isUpdateOffered, offerStoreUpdate, readInstalledUpdate } from './updates';

playbackService();

/** A spinner until the update check is over, then the app for the rest of the run. */
export default function Root() {
  const [isUpdateChecked, setUpdateChecked] = useState(false);
  const [isVisibleCodePushModal, setVisibleCodePushModal] = useState(false);
  useDeviceTheme();
  useForegroundState();

  useEffect(() => {
    void restoreLanguage();
    void registerForPush();
    void readInstalledUpdate();
    void offerStoreUpdate();
    const timer = setTimeout(async () => {
      splash.hide();
      runtime.codePush = await isUpdateOffered();
      setVisibleCodePushModal(runtime.codePush);
      setUpdateChecked(true);
    }, 1500);
    return () => clearTimeout(timer);
  }, []);

  function closeCodePushModal() {
    runtime.codePush = false;
    setVisibleCodePushModal(false);
  }

  return (
    <Provider store={store}>
      <GestureHandlerRootView style={CommonStyles.flex}>
        <KeyboardProvider>
          <SafeAreaProvider>
            {isUpdateChecked ? (
              <>
                <StartComponent
                  isVisibleCodePushModal={isVisibleCodePushModal}
                  onCloseCodePushModal={closeCodePushModal}
                />
                <VoiceComponent />
                <AudioPlayer ref={Player.setAudioRef} />
              </>
            ) : (
              <Starting />
            )}
          </SafeAreaProvider>
          {Platform.OS === 'ios' && <KeyboardToolbar doneText="Done" />}
        </KeyboardProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
