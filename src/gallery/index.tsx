import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { darkMode, lightMode } from '@/common/palette';
import { applyTheme, space, useTheme } from '@/common/theme';
import { setColors } from '@/common/toast';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { LayerHost } from '@/components/layers';
import { ToastHost } from '@/components/ToastHost';

/** One entry a page: what the app is drawn with, to be looked at in both themes. */
const pages: Record<string, () => Promise<{ default: ComponentType }>> = {
  frames: () => import('./frames'),
  pictures: () => import('./pictures'),
  dialogs: () => import('./dialogs'),
  tools: () => import('./tools'),
  menus: () => import('./menus'),
  inputs: () => import('./inputs'),
  panels: () => import('./panels'),
  signIn: () => import('./signIn'),
  skeletons: () => import('./skeletons'),
  tabs: () => import('./tabs'),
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
        <View style={{ flex: 1, backgroundColor: colors.whiteDM2 }}>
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
          <ToastHost />
        </View>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}
