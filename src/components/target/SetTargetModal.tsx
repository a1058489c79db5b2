import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EndPoints } from '@/api/endPoints';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, sectionColor } from '@/common/palette';
import { overallTarget } from '@/common/student';
import { sectionIndexes, sections } from '@/common/taskTypes';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { showToast } from '@/common/toast';
import { text, useText } from '@/localisation';
import { useAppDispatch } from '@/store';
import { Auth } from '@/store/auth';
import { changeOnServer } from '@/store/changeOnServer';
import { useStudent } from '@/store/student';

import { AppModal } from '../AppModal';
import { ScrollView, Text, Touchable } from '../basics';
import { CancelButton, DialogButton } from '../dialogs/DialogButton';
import { IconButton } from '../IconButton';
import { ProgressRing } from '../ProgressRing';

const bands = [
  { from: 35, name: '35 - 49' },
  { from: 50, name: '50 - 64' },
  { from: 65, name: '65 - 78' },
  { from: 79, name: '79+' },
];
const STANDARD = 65;

type Props = {
  visible?: boolean;
  /** The server has taken the target. */
  onSave(): void;
  onClose(): void;
  /** The student has to choose: nothing else closes the sheet, unless the server takes no target. */
  disabled?: boolean;
};

/** A sheet for choosing the score to aim at, in the exam as a whole and in each section. */
export function SetTargetModal({ visible = true, ...props }: Props) {
  const styles = useStyles(myStyles);
  const target = useStudent(overallTarget);
  const { top } = useSafeAreaInsets();
  return (
    <AppModal
      visible={visible}
      animationType="slideInUp"
      animationCloseType="slideOutDown"
      customStyle={{ paddingTop: top + space.xl }}
      container={styles.layer}
    >
      <TargetSheet key={target} target={target ?? ''} {...props} />
    </AppModal>
  );
}

type SheetProps = Omit<Props, 'visible'> & { target: string };

function TargetSheet({ target, onSave, onClose, disabled = false }: SheetProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  const theme = useTheme();
  const { colors } = theme;
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const pteMode = useStudent(({ pte_mode }) => pte_mode);
  const [value, setValue] = useState(target ? Number(target) : STANDARD);
  const chosen = bands.some(({ from }) => from === value) ? value : STANDARD;
  const valueName = bands.find(({ from }) => from === value)?.name ?? `${value}`;
  const [hasFailed, setFailed] = useState(false);
  const isLocked = disabled && !hasFailed;
  const canClose = hasFailed || (!disabled && Number(target) > 0);

  async function save() {
    const targets = {
      overall_target: chosen,
      listening_target: chosen,
      reading_target: chosen,
      speaking_target: chosen,
      writing_target: chosen,
    };
    if (!(await changeOnServer(EndPoints.setScoreTarget, targets))) return setFailed(true);
    const band = `${chosen}`;
    dispatch(
      Auth.actions.updateUserData(
        pteMode === 1 ? { overall_target_pte_core: band } : { overall_target: band },
      ),
    );
    showToast(text('VEXA_357'));
    onSave();
  }

  return (
    <>
      <Pressable
        testID="aboveSheet"
        accessible={false}
        onPress={isLocked ? undefined : onClose}
        style={styles.above}
      />
      <View style={[styles.sheet, { paddingBottom: bottom + space.xl }]}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            Set Your Score Target
          </Text>
          {canClose && (
            <IconButton
              image={Images.cancel}
              label="Close"
              color={colors.blackDM1}
              size={textSize.body}
              onPress={onClose}
            />
          )}
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <View accessibilityRole="radiogroup" style={styles.bands}>
            {bands.map(({ from, name }) => (
              <Touchable
                key={from}
                accessibilityRole="radio"
                aria-checked={from === chosen}
                onPress={() => setValue(from)}
                style={[styles.band, from === chosen && styles.chosenBand]}
              >
                <Text
                  numberOfLines={1}
                  style={[styles.bandName, from === chosen && styles.chosenBandName]}
                >
                  {name}
                </Text>
              </Touchable>
            ))}
          </View>
          <View accessible style={styles.score}>
            <ProgressRing
              share={value / 100}
              size={100}
              thickness={10}
              color={colors.skyShade01DM2}
              trackColor={colors.grayShadeB2DM1}
            >
              <Text style={styles.overall}>{valueName}</Text>
            </ProgressRing>
            <Text style={styles.scoreName}>{t('VEXA_94')}</Text>
          </View>
          <View style={styles.sections}>
            {sectionIndexes.map((section) => (
              <View key={section} accessible style={styles.score}>
                <ProgressRing
                  share={value / 100}
                  size={65}
                  thickness={5}
                  color={sectionColor(theme, section)}
                  trackColor={colors.grayShadeB2DM1}
                >
                  <Text style={styles.section}>{valueName}</Text>
                </ProgressRing>
                <Text numberOfLines={1} style={styles.scoreName}>
                  {t(sections[section].nameKey)}
                </Text>
              </View>
            ))}
          </View>
        </ScrollView>
        <View style={styles.buttons}>
          {canClose && <CancelButton onPress={onClose} />}
          <DialogButton
            label={t('VEXA_349')}
            onPress={save}
            color={colors.skyShade01DM2}
            labelColor={colors.white}
          />
        </View>
      </View>
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    layer: { flex: 1 },
    above: { flex: 1 },
    sheet: {
      alignSelf: 'center',
      backgroundColor: colors.whiteDM2,
      borderTopLeftRadius: radius.l,
      borderTopRightRadius: radius.l,
      flexShrink: 1,
      gap: space.xl,
      maxWidth: 560,
      paddingHorizontal: space.l,
      paddingTop: space.l,
      width: '100%',
    },
    heading: { alignItems: 'center', flexDirection: 'row', minHeight: touchSize },
    title: {
      color: colors.skyShade01DM2,
      flex: 1,
      fontFamily: Fonts.bold,
      fontSize: textSize.title,
    },
    scroll: { flexGrow: 0 },
    content: { alignItems: 'center', gap: space.xl },
    bands: { flexDirection: 'row', gap: space.s, width: '100%' },
    band: {
      alignItems: 'center',
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.round,
      borderWidth: 1,
      flex: 1,
      justifyContent: 'center',
      minHeight: touchSize,
    },
    chosenBand: { backgroundColor: colors.skyShade01DM2 },
    bandName: { fontFamily: Fonts.medium, fontSize: textSize.label },
    chosenBandName: { color: colors.white, fontFamily: Fonts.bold },
    score: { alignItems: 'center', flexShrink: 1, gap: space.s },
    scoreName: { color: colors.blackShade20DM1, fontSize: textSize.label },
    overall: { fontFamily: Fonts.bold, fontSize: textSize.heading },
    sections: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
    section: { fontFamily: Fonts.semi_bold, fontSize: textSize.small },
    buttons: { flexDirection: 'row', gap: space.m },
  });
