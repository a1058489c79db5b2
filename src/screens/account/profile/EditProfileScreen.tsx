import { ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, touchSize, useStyles } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { AppShadow } from '@/components/AppShadow';
import { AppTextInput } from '@/components/AppTextInput';
import { AppTouchableIcon } from '@/components/AppTouchableIcon';
import { ScrollView } from '@/components/basics';
import { ResetComponent } from '@/components/dialogs/ResetComponent';
import { TryAgain } from '@/components/TryAgain';
import { useText } from '@/localisation';

import { useEditProfileScreen } from './useEditProfileScreen';

/** Where students change their photo and begin their practice anew. */
export function EditProfileScreen() {
  const styles = useStyles(myStyles);
  const t = useText();
  const { top } = useSafeAreaInsets();
  const profile = useEditProfileScreen();
  const { failure, reload } = profile.loaded;

  return (
    <AppContainer isTopSafeArea={false} barStyle="light-content">
      <ScrollView contentContainerStyle={styles.page}>
        <ImageBackground
          source={Images.accountBackground}
          imageStyle={styles.background}
          style={[styles.header, { paddingTop: top }]}
        >
          <AppButtonHeader isImageVisible={false} title={t('VEXA_54')} />
        </ImageBackground>
        <View style={styles.photo}>
          <AppLoadingImage
            url={profile.picture}
            placeholderImg={Images.default}
            resizeMode="cover"
            style={styles.picture}
          />
          <AppShadow style={styles.pencil}>
            <AppTouchableIcon
              image={Images.circlePencil}
              accessibilityLabel={t('VEXA_319')}
              onPressIcon={profile.selectPhoto}
              containerStyle={styles.pencilTouch}
              imageStyle={styles.pencilImage}
            />
          </AppShadow>
        </View>
        <View style={styles.form}>
          {failure && <TryAgain failure={failure} onPress={() => void reload()} />}
          <AppTextInput
            editable={false}
            text={t('VEXA_39')}
            placeHolder={t('VEXA_80')}
            value={profile.name}
          />
          <AppButton label={t('VEXA_158')} onPress={profile.onUpdateProfile} />
          <AppButton
            isBorder
            label={t('VEXA_83')}
            onPress={() => profile.setResetProfilePopUp(true)}
            containerStyle={styles.reset}
            labelStyle={styles.resetLabel}
          />
        </View>
      </ScrollView>
      {profile.photoSheet}
      <ResetComponent
        visible={profile.resetProfilePopUp}
        onClose={() => profile.setResetProfilePopUp(false)}
        onReset={profile.onReset}
      />
    </AppContainer>
  );
}

const PHOTO = 120;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { paddingBottom: space.xl },
    header: { paddingBottom: PHOTO / 2 + space.l },
    background: { height: '100%', width: '100%' },
    photo: { alignSelf: 'center', height: PHOTO, marginTop: -PHOTO / 2, width: PHOTO },
    picture: {
      backgroundColor: colors.whiteDM4,
      borderColor: colors.whiteDM2,
      borderRadius: radius.l,
      borderWidth: 3,
      height: PHOTO,
      width: PHOTO,
    },
    pencil: { borderRadius: radius.round, bottom: -space.m, position: 'absolute', right: -space.m },
    pencilTouch: { height: touchSize, width: touchSize },
    pencilImage: { tintColor: undefined },
    form: {
      alignSelf: 'center',
      gap: space.l,
      maxWidth: 480,
      padding: space.xl,
      width: '100%',
    },
    reset: { backgroundColor: 'transparent', borderColor: colors.grayShadeB2DM1, borderWidth: 1 },
    resetLabel: { color: colors.blackShade20DM1 },
  });
