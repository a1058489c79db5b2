import { Image, StyleSheet, View } from 'react-native';

import { Fonts, Images } from '@/common';
import { useAppNavigation } from '@/common/navigation';
import { space, textSize } from '@/common/theme';
import { AppButton, AppContainer } from '@/components';
import { Text } from '@/components/basics';

/** Stands in for an area whose screens are still being built. */
export function NotThereYet() {
  const navigation = useAppNavigation();
  return (
    <AppContainer>
      <View style={styles.page}>
        <Image source={Images.maintenance} style={styles.picture} />
        <Text style={styles.title}>This area is not there yet</Text>
        <Text style={styles.words}>
          We are still building it. It comes with one of the next updates.
        </Text>
        {navigation.canGoBack() && <AppButton label="Back" onPress={() => navigation.goBack()} />}
      </View>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    flex: 1,
    gap: space.l,
    justifyContent: 'center',
    padding: space.xl,
  },
  picture: { height: 160, resizeMode: 'contain', width: 200 },
  title: { fontFamily: Fonts.bold, fontSize: textSize.title, textAlign: 'center' },
  words: { maxWidth: 320, textAlign: 'center' },
});
