import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { space, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { AppScrollView } from '@/components/AppScrollView';
import { useText } from '@/localisation';

type Props = {
  /** What there is to choose. */
  children: ReactNode;
  label: string;
  /** Something has still to be chosen. */
  disable: boolean;
  onPress(): unknown;
};

/** The frame of the builder's screens; the button that leads on is always in sight. */
export function BuilderPage({ children, label, disable, onPress }: Props) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <AppContainer>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_731')} />
      <AppScrollView contentContainerStyle={styles.page}>{children}</AppScrollView>
      <View style={styles.foot}>
        <AppButton
          label={label}
          disable={disable}
          onPress={onPress}
          containerStyle={disable && { backgroundColor: colors.grayShade67DM2 }}
        />
      </View>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.l },
  foot: { paddingHorizontal: space.l, paddingVertical: space.m },
});
