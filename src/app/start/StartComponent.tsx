import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { APPConfig } from '@/common/appConfig';
import { Loader, ProgressLoader } from '@/common/facades';
import { navigationRef } from '@/common/navigation';
import { useTheme } from '@/common/theme';
import { AppDownloadLoader } from '@/components/AppDownloadLoader';
import { AppLoader } from '@/components/AppLoader';
import { CodePushModal } from '@/components/CodePushModal';
import { LayerHost } from '@/components/layers';
import { ToastHost } from '@/components/ToastHost';

import { AppNavigation } from '../AppNavigation';
import { errorHandler } from '../errorHandler';
import { restoreTheme } from './appearance';
import { restoreInstitute, restoreLanguage, restorePreferences } from './preferences';
import { restoreSession } from './session';
import { Opening } from './Starting';
import { usePicture } from './usePicture';

type Props = {
  /** The update server has answered, or the app waits no longer for it. */
  isUpdateChecked: boolean;
  isVisibleCodePushModal: boolean;
  onCloseCodePushModal(): void;
};

/** Decides where the student lands, and holds the navigation and what lies above all screens. */
export function StartComponent({
  isUpdateChecked,
  isVisibleCodePushModal,
  onCloseCodePushModal,
}: Props) {
  const theme = useTheme();
  const isSignedIn = useStart();
  const checkLogin = isUpdateChecked ? isSignedIn : undefined;
  const isPictureUp = usePicture();
  const updateDialogAllowed = useLater(1000, checkLogin !== undefined);
  const navigationTheme = {
    ...DefaultTheme,
    dark: theme.dark,
    colors: { ...DefaultTheme.colors, ...theme.colors, background: theme.colors.whiteDM2 },
  };

  return (
    <>
      <LayerHost>
        <NavigationContainer ref={navigationRef} theme={navigationTheme}>
          {checkLogin === undefined ? (
            <Opening />
          ) : (
            <AppNavigation
              checkLogin={checkLogin}
              statusBarStyle={theme.dark ? 'dark-content' : 'light-content'}
            />
          )}
        </NavigationContainer>
      </LayerHost>
      {checkLogin !== undefined && (
        <>
          <AppDownloadLoader ref={ProgressLoader.setLoader} currentTheme={theme} />
          <AppLoader ref={Loader.setLoader} />
          {!APPConfig.isUAT && (
            <CodePushModal
              isVisible={isVisibleCodePushModal && updateDialogAllowed}
              onClose={onCloseCodePushModal}
              currentTheme={theme}
            />
          )}
          {!isPictureUp && <ToastHost />}
        </>
      )}
    </>
  );
}

/** Undefined until it is known whether a student is signed in. */
function useStart(): boolean | undefined {
  const [checkLogin, setCheckLogin] = useState<boolean>();
  useEffect(() => {
    restorePreferences();
    Promise.all([restoreSession(), restoreInstitute(), restoreTheme(), restoreLanguage()])
      .then(([isSignedIn]) => setCheckLogin(isSignedIn))
      .catch((error) => errorHandler(error, true));
  }, []);
  return checkLogin;
}

/** Turns true so many milliseconds after the condition did. */
function useLater(milliseconds: number, condition: boolean): boolean {
  const [passed, setPassed] = useState(false);
  useEffect(() => {
    if (!condition) return;
    const timer = setTimeout(() => setPassed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [condition, milliseconds]);
  return passed;
}
