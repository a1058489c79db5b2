import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { Toggle } from '@/components/Toggle';
import { useText } from '@/localisation';

import { useDarkModeScreen } from './useDarkModeScreen';

/** Light, dark, or as the phone is. */
export function DarkModeScreen() {
  const styles = useStyles(myStyles);
  const t = useText();
  const { isToggleEnabled, onToggle, onPressManualMode } = useDarkModeScreen();
  return (
    <AppContainer>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_24')} />
      <ScrollView contentContainerStyle={styles.page}>
        <AutoDarkMode isToggleEnabled={isToggleEnabled} onToggle={onToggle} />
        {!isToggleEnabled && <ManualDarkMode onPressItem={onPressManualMode} />}
      </ScrollView>
    </AppContainer>
  );
}

type AutoProps = { isToggleEnabled: boolean; onToggle(isOn: boolean): void };

function AutoDarkMode({ isToggleEnabled, onToggle }: AutoProps) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.label}>{t('VEXA_624')}</Text>
        <Toggle
          accessibilityLabel={t('VEXA_624')}
          value={isToggleEnabled}
          onValueChange={onToggle}
          color={colors.skyShade01DM2}
        />
      </View>
      <Text style={styles.note}>{t('VEXA_625')}</Text>
    </View>
  );
}

function ManualDarkMode({ onPressItem }: { onPressItem(mode: 'light' | 'dark'): void }) {
  const styles = useStyles(myStyles);
  const { dark } = useTheme();
  const t = useText();
  return (
    <View style={styles.manual}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('VEXA_626')}
      </Text>
      <View style={styles.card}>
        <ManualDarkModeItem
          label={t('VEXA_627')}
          isSelected={!dark}
          onPress={() => onPressItem('light')}
        />
        <View style={styles.line} />
        <ManualDarkModeItem
          label={t('VEXA_24')}
          isSelected={dark}
          onPress={() => onPressItem('dark')}
        />
      </View>
    </View>
  );
}

type ItemProps = { label: string; isSelected: boolean; onPress(): void };

function ManualDarkModeItem({ label, isSelected, onPress }: ItemProps) {
  const styles = useStyles(myStyles);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.label}>{label}</Text>
      {isSelected && <Image source={Images.check} style={styles.check} />}
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.xl, padding: space.l },
    card: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      paddingHorizontal: space.l,
      paddingVertical: space.xs,
    },
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.m,
      justifyContent: 'space-between',
      minHeight: touchSize + space.s,
    },
    label: { flexShrink: 1, fontFamily: Fonts.medium },
    note: { color: colors.grayShade63, fontSize: textSize.label, paddingBottom: space.m },
    manual: { gap: space.s },
    heading: {
      color: colors.grayShade63,
      fontFamily: Fonts.semi_bold,
      fontSize: textSize.label,
      paddingHorizontal: space.l,
    },
    line: { backgroundColor: colors.grayShadeDM1, height: StyleSheet.hairlineWidth },
    check: { height: 20, resizeMode: 'contain', width: 20 },
  });
