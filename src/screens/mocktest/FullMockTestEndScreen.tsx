import { StyleSheet } from 'react-native';

import { Const } from '@/common/constants';
import { Fonts } from '@/common/fonts';
import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { space, textSize, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButton } from '@/components/AppButton';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text } from '@/components/basics';
import { useText } from '@/localisation';

import { Bullet } from './Bullet';
import { runningTest } from './runningTest';

/** The test is over: its score is on the way. */
export function FullMockTestEndScreen() {
  useScreenEvent(Const.analytics.FullMockTestEndScreen);
  const t = useText();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const { kind, test, data } = runningTest();
  const isFull = kind === 'full';

  const toList = () =>
    navigation.popTo(isFull ? Screen.FullMockTestListScreen : Screen.SectionalMockTestScreen);
  function toScore() {
    if (!test || !data) return toList();
    const item = { id: data.studentMockTestResult.id, mock_test_id: test.id };
    if (isFull) return navigation.replace(Screen.MockTestScoreScreen, { item });
    const { section_type: sectionType = '' } = data.mockTestInfo;
    navigation.replace(Screen.SectionalMTScoreScreen, { item: { ...item, sectionType } });
  }
  return (
    <AppContainer backgroundColor={colors.skyShade01DM2}>
      <AppButtonHeader
        title={isFull ? 'View Score' : t('VEXA_424')}
        color={colors.skyShade01DM2}
        isImageVisible={false}
        backPressCallback
        onPressBack={toList}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.name}>
          {test?.mock_test_name}
        </Text>
        <Bullet>{t('VEXA_506')}</Bullet>
        <Bullet>{t('VEXA_507')}</Bullet>
        <Bullet>
          {t('VEXA_508')} <Text style={styles.bold}>{t('VEXA_178')}</Text> {t('VEXA_509')}
        </Bullet>
        <Bullet>{t('VEXA_431')}</Bullet>
        <AppButton
          label={t('VEXA_397')}
          onPress={toScore}
          containerStyle={{ backgroundColor: colors.skyShade01DM2 }}
          labelStyle={{ color: colors.darkBlue }}
        />
      </ScrollView>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.l },
  name: { fontFamily: Fonts.bold, fontSize: textSize.display, textAlign: 'center' },
  bold: { fontFamily: Fonts.bold },
});
