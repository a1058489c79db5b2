import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import type { WordMeaning } from '@/api/records/question';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { anything } from '@/common/read';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useText } from '@/localisation';
import { speaker } from '@/platform/speaker';

import { ScrollView, Text, Touchable } from '../../basics';
import { IconButton } from '../../IconButton';
import { DictionarySheet } from './DictionarySheet';

type Props = {
  word: string;
  wordDetails: Partial<WordMeaning>;
  color: string;
  onRequestClose(): void;
  /** Offers to put the word into the student's vocabulary, or to take it out. */
  addVocabButton?: boolean;
  onPressAddVocab?(change?: 'remove'): void;
  backButtonOff?: boolean;
  onPressBack?(): void;
  knownButton?: boolean;
  unknownButton?: boolean;
  onPressKnow?(word: string): void;
  onPressUnKnow?(word: string): void;
  /** What the student has said of the word: 1 known, 2 unknown. */
  selectedVocabWord?: number;
};

/** A word with its meanings and examples. */
export function SpeakingDescriptiveModal({
  word,
  wordDetails: { saved, definitions = [], examples = [] },
  color,
  onRequestClose,
  addVocabButton = true,
  onPressAddVocab = () => {},
  backButtonOff = false,
  onPressBack = () => {},
  knownButton = false,
  unknownButton = false,
  onPressKnow = () => {},
  onPressUnKnow = () => {},
  selectedVocabWord,
}: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const [isSpeaking, setSpeaking] = useState(false);
  const isSaved = saved === 'yes';

  function speakTheWord() {
    setSpeaking(true);
    speaker.speak(word);
    setTimeout(() => setSpeaking(false), 1000);
  }

  const vocabulary = (
    <Touchable
      onPress={() => (isSaved ? onPressAddVocab('remove') : onPressAddVocab())}
      style={[styles.vocabulary, isSaved ? styles.remove : { backgroundColor: color }]}
    >
      <Text style={[styles.vocabularyText, !isSaved && styles.onColor]}>
        {t(isSaved ? 'VEXA_259' : 'VEXA_260')}
      </Text>
    </Touchable>
  );

  return (
    <DictionarySheet
      color={color}
      onRequestClose={onRequestClose}
      back={
        !backButtonOff && (
          <IconButton image={Images.back_arrow} label="Back" color={color} onPress={onPressBack} />
        )
      }
      action={addVocabButton && vocabulary}
    >
      <View style={styles.wordRow}>
        <Text style={[styles.word, { color }]}>{word}</Text>
        <IconButton
          image={isSpeaking ? Images.soundFill : Images.sound}
          label="Listen"
          color={color}
          onPress={speakTheWord}
        />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        {definitions.length > 0 ? (
          <Lines
            title={t('VEXA_261')}
            lines={definitions.map(
              ({ partOfSpeech, definition }) => `[${partOfSpeech}] ${definition}`,
            )}
          />
        ) : (
          <MissingDefinition word={word} />
        )}
        {examples.length > 0 && <Lines title={t('VEXA_262')} lines={examples} />}
      </ScrollView>
      {(knownButton || unknownButton) && (
        <View style={styles.verdicts}>
          {knownButton && (
            <Verdict
              label={t('VEXA_225')}
              given={selectedVocabWord === 1}
              onPress={() => onPressKnow(word)}
            />
          )}
          {unknownButton && (
            <Verdict
              label={t('VEXA_226')}
              given={selectedVocabWord === 2}
              onPress={() => onPressUnKnow(word)}
            />
          )}
        </View>
      )}
    </DictionarySheet>
  );
}

function Lines({ title, lines }: { title: string; lines: readonly string[] }) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.lines}>
      <Text accessibilityRole="header" style={styles.heading}>
        {title}
      </Text>
      {lines.map((line, place) => (
        <Text key={place} style={styles.line}>{`${place + 1}. ${line}`}</Text>
      ))}
    </View>
  );
}

/** Asks the institute for a definition that the dictionary lacks; once is enough. */
function MissingDefinition({ word }: { word: string }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const [report, setReport] = useState<'offered' | 'on its way' | 'sent'>('offered');

  async function onPressDefinitionMissing() {
    setReport('on its way');
    const answer = await ask(
      EndPoints.definitionRequest,
      { word },
      { read: anything, tell: 'always' },
    );
    setReport(answer ? 'sent' : 'offered');
    if (answer) showToast(t('VEXA_636'));
  }

  if (report === 'sent') return null;
  if (report === 'on its way')
    return <ActivityIndicator size="large" color={colors.skyShade01DM2} />;
  return (
    <Touchable onPress={() => void onPressDefinitionMissing()} style={styles.missing}>
      <Text style={styles.missingText}>{t('VEXA_635')}</Text>
    </Touchable>
  );
}

type VerdictProps = { label: string; given: boolean; onPress(): void };

function Verdict({ label, given, onPress }: VerdictProps) {
  const styles = useStyles(myStyles);
  return (
    <Touchable
      disabled={given}
      onPress={onPress}
      style={[styles.verdict, given && styles.givenVerdict]}
    >
      <Text style={styles.verdictText}>{label}</Text>
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    vocabulary: {
      borderRadius: radius.m,
      justifyContent: 'center',
      minHeight: touchSize,
      paddingHorizontal: space.s,
    },
    remove: { borderColor: colors.themeGray, borderWidth: 1 },
    vocabularyText: { fontFamily: Fonts.semi_bold, fontSize: textSize.label, textAlign: 'center' },
    onColor: { color: colors.white },
    wordRow: { alignItems: 'center', flexDirection: 'row', gap: space.s },
    word: { flexShrink: 1, fontFamily: Fonts.bold, fontSize: textSize.display },
    body: { gap: space.xl, paddingBottom: space.xl, paddingTop: space.m },
    lines: { gap: space.s },
    heading: { fontFamily: Fonts.semi_bold, fontSize: textSize.heading },
    line: { color: colors.blackShade20DM1, lineHeight: 24 },
    missing: {
      alignSelf: 'flex-start',
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.m,
      borderWidth: 1,
      justifyContent: 'center',
      minHeight: touchSize,
      paddingHorizontal: space.l,
    },
    missingText: { fontFamily: Fonts.medium },
    verdicts: {
      flexDirection: 'row',
      gap: space.m,
      justifyContent: 'flex-end',
      paddingVertical: space.m,
    },
    verdict: {
      alignItems: 'center',
      backgroundColor: colors.skyShade01DM2,
      borderRadius: radius.m,
      justifyContent: 'center',
      minHeight: touchSize,
      minWidth: '25%',
      paddingHorizontal: space.s,
    },
    givenVerdict: { backgroundColor: colors.skyShade01DM1, opacity: 0.5 },
    verdictText: { color: colors.white, fontFamily: Fonts.semi_bold, fontSize: textSize.label },
  });
