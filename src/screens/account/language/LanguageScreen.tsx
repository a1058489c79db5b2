import { StyleSheet, View } from 'react-native';

import { space, useTheme } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { useText } from '@/localisation';

import { LanguageList } from './LanguageList';
import { useSelectLanguageScreen } from './useSelectLanguageScreen';

/** The same choice on a coloured page, without the languages that came last. No screen opens it yet. */
export function LanguageScreen() {
  const t = useText();
  const { colors } = useTheme();
  const { list, ...choice } = useSelectLanguageScreen();
  return (
    <AppContainer backgroundColor={colors.skyShadeDM3}>
      <AppButtonHeader isImageVisible={false} title={t('VEXA_385')} color={colors.skyShadeDM3} />
      <View style={styles.box}>
        <LanguageList list={list.slice(0, 22)} {...choice} />
      </View>
    </AppContainer>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1, height: '89%', margin: space.s } });
