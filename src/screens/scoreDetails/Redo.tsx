import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import { type ScoreDetailsParams, useAppNavigation } from '@/common/navigation';
import { type Colors, sectionColor } from '@/common/palette';
import { Permission } from '@/common/permission';
import { Screen } from '@/common/screen';
import { space, textSize, useStyles, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { Text } from '@/components/basics';
import { PermissionModal } from '@/components/dialogs/PermissionModal';
import { useText } from '@/localisation';

import { redoPayload } from './redoPayload';

/** Asks a question of a mock test once more, in place of its score: the way back leads to the report. */
export function Redo(params: ScoreDetailsParams) {
  const t = useText();
  const styles = useStyles(myStyles);
  const color = sectionColor(useTheme(), params.modalName.activeIndex);
  const navigation = useAppNavigation();
  const [isRefused, setRefused] = useState(false);

  async function answerAgain() {
    const isSpoken = params.modalName.activeIndex === 0;
    if (isSpoken && !(await Permission.getRecordingPermissions())) return setRefused(true);
    navigation.replace(Screen.RedoForMockTestScreen, { payload: redoPayload(params) });
  }

  return (
    <View style={styles.row}>
      <Text style={styles.question}>{t('VEXA_704')}</Text>
      <AppButton
        label={t('VEXA_591')}
        image={Images.redo}
        imageStyle={styles.icon}
        labelStyle={styles.label}
        containerStyle={{ backgroundColor: color }}
        onPress={answerAgain}
      />
      {isRefused && <PermissionModal onRequestClose={() => setRefused(false)} />}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: space.m,
      justifyContent: 'center',
    },
    question: { color: colors.grayShade63, flexShrink: 1, fontSize: textSize.label },
    icon: { tintColor: colors.white },
    label: { color: colors.white },
  });
