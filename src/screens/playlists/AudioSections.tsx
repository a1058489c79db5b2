import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import { Screen } from '@/common/screen';
import { heardTypes, type TaskType, toSectionDetail } from '@/common/taskTypes';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';
import { useAppDispatch } from '@/store';
import { AudioSections as Playlists } from '@/store/audioSections';
import { useStudent } from '@/store/student';

/** The task types that can be practised by listening. */
export default function AudioSections() {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const { types, open } = useAudioSections();
  return (
    <AppContainer backgroundColor={colors.skyShade01DM2} bottomColor={colors.whiteDM2}>
      <AppButtonHeader title={t('VEXA_607')} color={colors.skyShade01DM2} isImageVisible={false} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.introduction}>
          <Image source={Images.Mp3PlayIcon} resizeMode="contain" style={styles.picture} />
          <Text accessibilityRole="header" style={styles.title}>
            {t('VEXA_608')}
          </Text>
          <Text style={styles.description}>{t('VEXA_609')}</Text>
        </View>
        {types.map((row) => (
          <SectionItem
            key={row.type}
            label={t(row.nameKey)}
            sectionImage={row.imageFile}
            onPressButton={() => open(row)}
          />
        ))}
      </ScrollView>
    </AppContainer>
  );
}

function useAudioSections() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const types = heardTypes(useStudent(({ pte_mode }) => pte_mode));

  // Every visit of a list begins with all its questions.
  useEffect(() => {
    if (isFocused) dispatch(Playlists.actions.clearAllAudioSectionState());
  }, [dispatch, isFocused]);

  function open(row: TaskType) {
    if (!navigation.isFocused()) return; // a second finger would change the list that is opening
    const selectedSection = { ...toSectionDetail(row) };
    dispatch(Playlists.actions.updateAudioSectionState({ selectedSection }));
    navigation.push(Screen.AudioSectionQuestionList);
  }
  return { types, open };
}

type ItemProps = { label: string; sectionImage: ImageSourcePropType; onPressButton(): void };

function SectionItem({ label, sectionImage, onPressButton }: ItemProps) {
  const styles = useStyles(myStyles);
  return (
    <Touchable onPress={onPressButton} style={styles.card}>
      <Image source={sectionImage} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
      <Image source={Images.arrowRight} resizeMode="contain" style={styles.arrow} />
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.m, padding: space.l },
    introduction: { alignItems: 'center', gap: space.xs, paddingBottom: space.s },
    picture: { height: 72, width: 72 },
    title: { fontFamily: Fonts.bold, fontSize: textSize.title },
    description: { color: colors.blackShade20DM1, fontSize: textSize.label, textAlign: 'center' },
    card: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM4,
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      gap: space.m,
      padding: space.l,
    },
    icon: { height: 32, width: 32 },
    label: { flex: 1, fontFamily: Fonts.semi_bold },
    arrow: { height: 16, tintColor: colors.blackDM1, width: 16 },
  });
