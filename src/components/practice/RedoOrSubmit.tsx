import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { textSize, touchSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text, Touchable } from '../basics';
import { useSectionColor } from '../taskType';
import type { QuestionBar } from './useQuestionBar';

/** What leads on from here is coloured. */
export function RedoOrSubmit({ bar }: { bar: QuestionBar }) {
  const t = useText();
  const styles = useStyles(myStyles);
  const color = useSectionColor();
  return (
    <View style={styles.row}>
      <Touchable onPress={bar.redo} style={styles.button}>
        <Text style={[styles.label, !bar.isSubmitEnabled && { color }]}>{t('VEXA_591')}</Text>
      </Touchable>
      <View style={styles.line} />
      <Touchable onPress={bar.submit} disabled={!bar.isSubmitEnabled} style={styles.button}>
        <Text style={[styles.label, bar.isSubmitEnabled ? { color } : styles.off]}>
          {t('VEXA_66')}
        </Text>
      </Touchable>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row' },
    button: { alignItems: 'center', flex: 1, height: touchSize, justifyContent: 'center' },
    label: { color: colors.grayShade63, fontFamily: Fonts.bold, fontSize: textSize.body },
    off: { color: colors.themeGrayDM1 },
    line: { backgroundColor: colors.lightGrayColorDM1, height: 24, width: 1 },
  });
