import { type ImageSourcePropType, Image, Linking, StyleSheet, View } from 'react-native';

import { Const } from '@/common/constants';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { runtime } from '@/common/runtime';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButton } from '@/components/AppButton';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text } from '@/components/basics';
import { useText } from '@/localisation';
import { device } from '@/platform/device';

/** What a student sees while the app may not be used: there is no way back, only to the store. */
export function MaintenanceScreen() {
  const t = useText();
  const { colors } = useTheme();
  const styles = useStyles(myStyles);
  const notices = readNotices(runtime.config);
  useScreenEvent(Const.analytics.MaintenanceScreen);
  const openStore = () =>
    void Linking.openURL(device.system === 'ios' ? Const.appStore : Const.playStore).catch(
      () => {},
    );

  return (
    <AppContainer
      barStyle="dark-content"
      backgroundColor={colors.skyShadeDM3}
      isBottomSafeArea={false}
      mainContainerBackGround={colors.whiteDM4}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {notices.update !== undefined && (
          <Notice picture={Images.forceUpdate} title={t('VEXA_157')} message={notices.update}>
            <AppButton label={t('VEXA_158')} onPress={openStore} />
          </Notice>
        )}
        {notices.maintenance !== undefined && (
          <Notice
            picture={Images.maintenance}
            title={t('VEXA_159')}
            message={notices.maintenance}
          />
        )}
      </ScrollView>
    </AppContainer>
  );
}

/** The messages to show; undefined where there is nothing to tell. */
function readNotices(config: Record<string, string> = {}) {
  const { system } = device;
  const versions = ['above', 'below', 'exact'].map(
    (rule) => config[`${system}_update_version_${rule}`],
  );
  return {
    update: versions.some(Boolean) ? (config[`update_${system}_msg`] ?? '') : undefined,
    maintenance:
      config[`${system}_maintenance_mode`] === '1'
        ? (config[`${system}_maintenance_msg`] ?? '')
        : undefined,
  };
}

type NoticeProps = {
  picture: ImageSourcePropType;
  title: string;
  message: string;
  children?: React.ReactNode;
};

function Notice({ picture, title, message, children }: NoticeProps) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.notice}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.message}>{message}</Text>
      {children}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: space.xxl, justifyContent: 'center', padding: space.xl },
    notice: { alignItems: 'center', gap: space.m },
    picture: { height: 180, resizeMode: 'contain', width: 220 },
    title: { fontFamily: Fonts.bold, fontSize: textSize.title, textAlign: 'center' },
    message: {
      color: colors.grayShade63,
      marginBottom: space.s,
      maxWidth: 420,
      textAlign: 'center',
    },
  });
