import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { CheckBox } from '@/components/CheckBox';
import { MicrophoneModal } from '@/components/dialogs/MicrophoneModal';
import { useText } from '@/localisation';

import { HeadsetPanel } from './HeadsetPanel';
import { useSystemRequirement, type WritingLanguage } from './useSystemRequirement';

/** The headset is tried out, and the English of the written answers chosen. */
export function SystemRequirementScreen() {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const { headset, goOn, ...check } = useSystemRequirement();
  const [isAdvised, setAdvised] = useState(false);
  return (
    <AppContainer backgroundColor={colors.skyShade01DM2}>
      <AppButtonHeader
        title={t('VEXA_391')}
        color={colors.skyShade01DM2}
        isBack={false}
        isImageVisible={false}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <HeadsetPanel test={headset} />
        {check.hasWriting && <LanguageBox chosen={check.language} onChoose={check.setLanguage} />}
      </ScrollView>
      <View style={styles.foot}>
        <CheckBox
          label={t('VEXA_396')}
          checked={check.isConfirmed}
          onChange={check.confirm}
          color={colors.skyShade01DM2}
        />
        <AppButton
          label={t('VEXA_397')}
          onPress={goOn}
          containerStyle={styles.button}
          labelStyle={styles.label}
        />
      </View>
      {!isAdvised && <MicrophoneModal onRequestClose={() => setAdvised(true)} />}
    </AppContainer>
  );
}

const languages = [
  { language: 'en-US', label: 'VEXA_394' },
  { language: 'en-GB', label: 'VEXA_395' },
] as const;

type LanguageProps = { chosen: WritingLanguage; onChoose(language: WritingLanguage): void };

function LanguageBox({ chosen, onChoose }: LanguageProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <View style={styles.box}>
      <Text style={styles.question}>{t('VEXA_393')}</Text>
      <View accessibilityRole="radiogroup" style={styles.languages}>
        {languages.map(({ language, label }) => {
          const isChosen = language === chosen;
          return (
            <Touchable
              key={language}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(language)}
              style={[styles.language, isChosen && styles.chosen]}
            >
              <Text style={[styles.languageName, isChosen && styles.label]}>{t(label)}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.xl, padding: space.l },
    foot: { gap: space.s, padding: space.l },
    button: { backgroundColor: colors.skyShade01DM2 },
    label: { color: colors.darkBlue },
    box: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      gap: space.m,
      padding: space.l,
    },
    question: { fontFamily: Fonts.medium, textAlign: 'center' },
    languages: { flexDirection: 'row', gap: space.m },
    language: {
      alignItems: 'center',
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.round,
      borderWidth: 1,
      flex: 1,
      justifyContent: 'center',
      minHeight: touchSize,
      paddingHorizontal: space.xs,
      paddingVertical: space.xs,
    },
    languageName: { fontSize: textSize.label, textAlign: 'center' },
    chosen: { backgroundColor: colors.skyShade01DM2 },
  });
