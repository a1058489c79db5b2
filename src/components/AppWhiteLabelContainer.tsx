import type { ReactNode } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { useStyles, useTheme } from '@/common/theme';

import { AppContainer } from './AppContainer';

/** The page of the sign-in screens: white above, with a wide arch in the institute's colour below. */
export function AppWhiteLabelContainer({ children }: { children?: ReactNode }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const { width, height } = useWindowDimensions();
  const arch = width * 1.7;

  return (
    <AppContainer backgroundColor={colors.skyShadeDM3}>
      <View style={styles.page}>
        <View
          style={[
            styles.arch,
            {
              borderTopLeftRadius: arch / 2,
              borderTopRightRadius: arch / 2,
              height,
              left: (width - arch) / 2,
              top: height / 2,
              width: arch,
            },
          ]}
        />
        <Image source={Images.whiteLabelBackground} style={styles.picture} />
        {children}
      </View>
    </AppContainer>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { backgroundColor: colors.white, flex: 1, overflow: 'hidden' },
    arch: { backgroundColor: colors.skyShadeDM3, pointerEvents: 'none', position: 'absolute' },
    picture: {
      ...StyleSheet.absoluteFill,
      height: '100%',
      pointerEvents: 'none',
      resizeMode: 'stretch',
      width: '100%',
    },
  });
