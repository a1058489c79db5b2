import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';
import { readRemark } from '@/marking/remark';

import { Text } from '../basics';
import { ScorePanel } from './ScorePanel';

/** In the order in which they show. */
const aspects = [
  'content',
  'form',
  'grammar',
  'vocab',
  'range',
  'paragraph',
  'spelling',
  'organization',
  'email',
] as const;

type Props = Partial<Record<(typeof aspects)[number], string>> & {
  fromSpeaking?: boolean;
  isPracticeFromMobile?: boolean;
  isIrrelevantContent?: boolean;
};

/** What the examiner says about an answer. */
export function UserResponseSuggestion({
  fromSpeaking = false,
  isPracticeFromMobile = false,
  isIrrelevantContent = false,
  ...remarks
}: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  return (
    <ScorePanel title={t(fromSpeaking ? 'VEXA_248' : 'VEXA_142')}>
      {isIrrelevantContent && (
        <View style={styles.warning}>
          <Text style={styles.centred}>{t('VEXA_583')}</Text>
        </View>
      )}
      {fromSpeaking && (
        <>
          <Text style={styles.text}>{t('VEXA_249')}</Text>
          <Text style={[styles.text, styles.bold]}>{t('VEXA_250')}</Text>
        </>
      )}
      {aspects.map((aspect) => {
        const { label, text } = readRemark(remarks[aspect]);
        return <Remark key={aspect} label={label && `${label}: `} text={text} />;
      })}
      {fromSpeaking && (
        <>
          <Remark label={t('VEXA_251')} text={t('VEXA_252')} />
          <Remark label={t('VEXA_253')} text={t('VEXA_254')} />
          {isPracticeFromMobile && <Remark label={t('VEXA_255')} text={t('VEXA_256')} />}
        </>
      )}
    </ScorePanel>
  );
}

function Remark({ label, text }: { label: string; text: string }) {
  const styles = useStyles(myStyles);
  if (!label && !text) return null;
  return (
    <Text style={styles.text}>
      <Text style={styles.label}>{label}</Text>
      {text}
    </Text>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    warning: {
      borderBottomColor: colors.lightGrayColorDM1,
      borderBottomWidth: 1,
      paddingBottom: space.m,
    },
    centred: { textAlign: 'center' },
    text: { color: colors.blackShade20DM1, fontSize: textSize.label, lineHeight: 20 },
    bold: { fontFamily: Fonts.bold },
    label: { color: colors.themeBlueDM1, fontFamily: Fonts.medium },
  });
