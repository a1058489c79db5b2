import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/common/navigation';
import { space, useTheme } from '@/common/theme';
import { useBackKey } from '@/common/useBackKey';
import { AppButton } from '@/components/AppButton';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { AppScrollView } from '@/components/AppScrollView';
import { AreYouSureModal } from '@/components/dialogs/AreYouSureModal';
import { useText } from '@/localisation';

type Props = {
  /** What there is to choose. */
  children: ReactNode;
  label: string;
  /** Something has still to be chosen. */
  disable: boolean;
  onPress(): unknown;
  /** The way back throws away what was chosen. */
  isUnsaved?: boolean;
};

/** The frame of the builder's screens; the button that leads on is always in sight. */
export function BuilderPage({ children, label, disable, onPress, isUnsaved = false }: Props) {
  const t = useText();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const [isLeaving, setLeaving] = useState(false);
  const goBack = () => (isUnsaved ? setLeaving(true) : navigation.goBack());

  useBackKey(goBack, isUnsaved);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isUnsaved });
  }, [navigation, isUnsaved]);

  return (
    <AppContainer>
      <AppButtonHeader
        isWhiteLabel
        isImageVisible={false}
        title={t('VEXA_731')}
        backPressCallback
        onPressBack={goBack}
      />
      <AppScrollView contentContainerStyle={styles.page}>{children}</AppScrollView>
      <View style={styles.foot}>
        <AppButton
          label={label}
          disable={disable}
          onPress={onPress}
          containerStyle={disable && { backgroundColor: colors.grayShade67DM2 }}
        />
      </View>
      <AreYouSureModal
        isVisible={isLeaving}
        text="What you have chosen here will be lost."
        onPressYes={() => navigation.goBack()}
        onPressCancel={() => setLeaving(false)}
      />
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.l },
  foot: { paddingHorizontal: space.l, paddingVertical: space.m },
});
