import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { type Colors, Opacity } from '@/common/palette';
import { space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { AppScrollView } from '@/components/AppScrollView';
import { AppWhiteLabelContainer } from '@/components/AppWhiteLabelContainer';
import { AppWhiteLabelInputContainer } from '@/components/AppWhiteLabelInputContainer';
import { Text } from '@/components/basics';
import { IconButton } from '@/components/IconButton';

type Props = {
  /** A button in the upper left or right corner. */
  left?: ReactNode;
  right?: ReactNode;
  /** Fills the square above the panel. */
  logo: ReactNode;
  children: ReactNode;
};

/** The frame that the three steps of signing in share: a logo, and a panel with what is asked for. */
export function SignInPage({ left, right, logo, children }: Props) {
  const styles = useStyles(myStyles);
  const { height } = useWindowDimensions();
  // Small phones need the room for what the student types.
  const logoSize = height < 640 ? 104 : 150;
  const marginTop = Math.max(0, height - 640) / 5;
  return (
    <AppWhiteLabelContainer>
      {/* The button under the last field stays above the keyboard too. */}
      <AppScrollView bottomOffset={touchSize * 4} contentContainerStyle={frame.page}>
        <View style={frame.corners}>
          {left}
          <View style={frame.gap} />
          {right}
        </View>
        <View style={[styles.logo, { height: logoSize, marginTop, width: logoSize }]}>{logo}</View>
        <AppWhiteLabelInputContainer>
          <View style={frame.panel}>{children}</View>
        </AppWhiteLabelInputContainer>
      </AppScrollView>
    </AppWhiteLabelContainer>
  );
}

export function Label({ children }: { children: string }) {
  const styles = useStyles(myStyles);
  return <Text style={styles.label}>{children}</Text>;
}

export function SubmitButton(props: ComponentProps<typeof AppButton>) {
  const styles = useStyles(myStyles);
  return <AppButton {...props} containerStyle={styles.submit} labelStyle={styles.submitLabel} />;
}

export function CornerButton(props: Omit<ComponentProps<typeof IconButton>, 'color' | 'size'>) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  return <IconButton {...props} color={colors.white} size={22} style={styles.corner} />;
}

const frame = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, paddingBottom: space.xl },
  corners: { alignSelf: 'stretch', flexDirection: 'row', minHeight: touchSize, margin: space.l },
  gap: { flex: 1 },
  panel: { gap: space.l },
});

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    // Many institutes have a logo on white.
    logo: {
      backgroundColor: colors.white,
      borderRadius: 30,
      boxShadow: `0 4px 16px ${colors.black}${Opacity[10]}`,
      padding: space.m,
    },
    label: {
      color: colors.blackDM3,
      fontFamily: Fonts.medium,
      fontSize: textSize.label,
      marginBottom: space.s,
    },
    submit: { backgroundColor: colors.skyShade01DM2 },
    submitLabel: { color: colors.white, fontFamily: Fonts.extra_bold, fontSize: textSize.heading },
    corner: { backgroundColor: colors.skyShadeDM3, borderRadius: 10 },
  });
