import '@/app/browser';
import { type ComponentType, useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { darkMode, lightMode } from '@/common/palette';
import { applyTheme, space, useTheme } from '@/common/theme';
import { setColors } from '@/common/toast';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { LayerHost } from '@/components/layers';
import { ToastHost } from '@/components/ToastHost';
import { store } from '@/store';

/** One entry a page: what the app is drawn with, to be looked at in both themes. */
const pages: Record<string, () => Promise<{ default: ComponentType }>> = {
  account: () => import('./account'),
  analytics: () => import('./analytics'),
  frames: () => import('./frames'),
  home: () => import('./home'),
  pictures: () => import('./pictures'),
  dialogs: () => import('./dialogs'),
  editors: () => import('./editors'),
  tools: () => import('./tools'),
  menus: () => import('./menus'),
  question: () => import('./question'),
  inputs: () => import('./inputs'),
  panels: () => import('./panels'),
  signIn: () => import('./signIn'),
  skeletons: () => import('./skeletons'),
  practice: () => import('./practice'),
  scores: () => import('./scores'),
  scoreDetails: () => import('./scoreDetails'),
  scoreTab: () => import('./scoreTab'),
  speaking: () => import('./speaking'),
  study: () => import('./study'),
  tabs: () => import('./tabs'),
  lists: () => import('./lists'),
  mockTasks: () => import('./mockTasks'),
};

/** In the browser, at /#gallery, /#gallery/NAME and /#gallery/NAME/dark. */
export function Gallery() {
  const [, name = '', theme] = location.hash.split('/');
  const { colors } = useTheme();
  const [Page, setPage] = useState<ComponentType>();
  useEffect(() => {
    const mode = theme === 'dark' ? darkMode : lightMode;
    applyTheme(mode);
    setColors(mode.colors);
    void pages[name]?.().then((page) => setPage(() => page.default));
  }, [name, theme]);
  const open = (page: string) => {
    location.hash = `gallery/${page}`;
    location.reload();
  };
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <GestureHandlerRootView style={{ flex: 1, backgroundColor: colors.whiteDM2 }}>
          <Provider store={store}>
            <LayerHost>
              {Page ? (
                <Page />
              ) : (
                <ScrollView contentContainerStyle={{ gap: space.l, padding: space.xl }}>
                  {Object.keys(pages).map((page) => (
                    <Touchable key={page} onPress={() => open(page)}>
                      <Text>{page}</Text>
                    </Touchable>
                  ))}
                </ScrollView>
              )}
            </LayerHost>
          </Provider>
          <ToastHost />
        </GestureHandlerRootView>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}
