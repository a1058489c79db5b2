import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import { runtime } from '@/common/runtime';
import { Screen } from '@/common/screen';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { replaceImageLink } from '@/common/utility/files';
import { withValue } from '@/common/utility/text';
import { AppContainer } from '@/components/AppContainer';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { ScrollView, Text } from '@/components/basics';
import { LogoutModal } from '@/components/dialogs/LogoutModal';
import { useText } from '@/localisation';
import { device } from '@/platform/device';
import { useAppDispatch, useAppSelector } from '@/store';
import { signOut } from '@/store/signOut';
import { useStudent } from '@/store/student';

import { AccountItem } from './AccountItem';

/** Who is signed in, and the way to all settings. */
export function WhiteLabelAccountScreen() {
  const styles = useStyles(myStyles);
  const t = useText();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [signOutModal, setSignOutModal] = useState(false);
  const themeState = useThemeState();

  return (
    <AppContainer isTopSafeArea={false} isBottomSafeArea={false} barStyle="light-content">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Header onPressLogo={() => navigation.navigate(Screen.EditProfileScreen)} />
        <View style={styles.menu}>
          <AccountItem
            name={t('VEXA_54')}
            image={Images.whiteLabelManageAccount}
            onPressItem={() => navigation.navigate(Screen.EditProfileScreen)}
          />
          <AccountItem
            name={t('WHITE_LABEL_11')}
            image={Images.whiteLabelContactUs}
            onPressItem={() => navigation.navigate(Screen.ContactUs)}
          />
          <AccountItem
            name={t('VEXA_24')}
            image={Images.whiteLabelDarkModel}
            state={t(themeState)}
            onPressItem={() => navigation.navigate(Screen.DarkModeScreen)}
          />
          <AccountItem
            name={t('VEXA_384')}
            image={Images.languageSelect}
            isArrow={false}
            onPressItem={() => navigation.navigate(Screen.SelectLanguageScreen)}
          />
          <AccountItem
            name={t('VEXA_29')}
            image={Images.whiteLabelSignOut}
            isArrow={false}
            isWarning
            onPressItem={() => setSignOutModal(true)}
          />
        </View>
        <Text style={styles.version}>{versionLine(t('VEXA_304'))}</Text>
      </ScrollView>
      {signOutModal && (
        <LogoutModal
          onClose={() => setSignOutModal(false)}
          onDelete={() => {
            setSignOutModal(false);
            signOut(dispatch);
          }}
        />
      )}
    </AppContainer>
  );
}

/** Follows the theme screen, which changes it behind this one. */
function useThemeState() {
  const { dark } = useTheme();
  const [isAuto, setAuto] = useState(runtime.isAutoDeviceTheme);
  useFocusEffect(() => setAuto(runtime.isAutoDeviceTheme));
  if (isAuto) return 'VEXA_624';
  return dark ? 'VEXA_628' : 'VEXA_629';
}

/** With the label of the update that is installed over this version. */
const versionLine = (word: string) =>
  [withValue(word, device.info.appVersion), runtime.codepushVersion].filter(Boolean).join(' | ');

function Header({ onPressLogo }: { onPressLogo(): void }) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { top } = useSafeAreaInsets();
  const name = useStudent(({ student_name }) => student_name);
  const customerId = useStudent(({ customer_id }) => customer_id);
  const institute = useAppSelector(({ Auth }) => Auth.instituteInfo);

  return (
    <ImageBackground
      source={Images.accountBackground}
      imageStyle={styles.picture}
      style={[styles.header, { paddingTop: top + space.l }]}
    >
      <AppLoadingImage
        disabled={false}
        accessibilityLabel={t('VEXA_54')}
        onPress={onPressLogo}
        url={replaceImageLink(institute?.logo ?? '')}
        placeholderImg={Images.defaultImage}
        style={styles.logo}
      />
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.student}>
          {name}
        </Text>
        {Boolean(customerId) && <Text style={styles.detail}>#{customerId}</Text>}
        <Text numberOfLines={2} style={styles.detail}>
          {institute?.name}
        </Text>
      </View>
    </ImageBackground>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.l, paddingBottom: space.xl },
    header: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.l,
      minHeight: 120,
      paddingBottom: space.l,
      paddingHorizontal: space.l,
    },
    picture: { height: '100%', width: '100%' },
    logo: { backgroundColor: colors.white, borderRadius: radius.round, height: 80, width: 80 },
    names: { flex: 1, gap: space.xs / 2 },
    student: { color: colors.white, fontFamily: Fonts.bold, fontSize: textSize.heading },
    detail: { color: colors.white, fontFamily: Fonts.medium, fontSize: textSize.label },
    menu: { gap: space.s, paddingHorizontal: space.l },
    version: { color: colors.grayShade63, fontSize: textSize.label, textAlign: 'center' },
  });
