import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { AppButton } from '@/components/AppButton';
import { Text } from '@/components/basics';

type Props = {
  title: string;
  /** Beside the title. */
  aside?: ReactNode;
  /** Names and values. */
  details: [string, string | number][];
  buttons: ReactNode;
  /** More buttons, side by side at the foot of the card. */
  children?: ReactNode;
};

/** A test in a list. */
export function TestCard({ title, aside, details, buttons, children }: Props) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {aside}
      </View>
      <View style={styles.body}>
        <View style={styles.details}>
          {details.map(([name, value]) => (
            <Text key={name} style={styles.detail}>
              {name} : <Text style={styles.value}>{value}</Text>
            </Text>
          ))}
        </View>
        <View style={styles.buttons}>{buttons}</View>
      </View>
      {children && <View style={styles.foot}>{children}</View>}
    </View>
  );
}

type BadgeProps = { children: string; isFilled?: boolean };

export function Badge({ children, isFilled = false }: BadgeProps) {
  const styles = useStyles(myStyles);
  return <Text style={[styles.badge, isFilled && styles.filled]}>{children}</Text>;
}

type ButtonProps = {
  label: string;
  color: string;
  isOutlined?: boolean;
  /** Shares the foot of the card with others. */
  isInFoot?: boolean;
  onPress(): unknown;
};

export function CardButton({
  label,
  color,
  isOutlined = false,
  isInFoot = false,
  onPress,
}: ButtonProps) {
  const styles = useStyles(myStyles);
  return (
    <AppButton
      label={label}
      onPress={onPress}
      containerStyle={[
        styles.button,
        isOutlined ? [styles.outlined, { borderColor: color }] : { backgroundColor: color },
        isInFoot && styles.inFoot,
      ]}
      labelStyle={[styles.buttonLabel, isOutlined && styles.quietLabel]}
    />
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
      gap: space.m,
      padding: space.l,
    },
    head: { alignItems: 'center', flexDirection: 'row', gap: space.s },
    title: { flex: 1, fontFamily: Fonts.semi_bold },
    body: { alignItems: 'center', flexDirection: 'row', gap: space.m },
    details: { flex: 1, gap: space.s },
    detail: { color: colors.grayShade63, fontSize: textSize.label },
    value: { color: colors.blackDM1, fontFamily: Fonts.medium },
    buttons: { gap: space.s },
    foot: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
    badge: {
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.s,
      borderWidth: 1,
      fontFamily: Fonts.medium,
      fontSize: textSize.small,
      overflow: 'hidden',
      paddingHorizontal: space.s,
      paddingVertical: space.xs / 2,
    },
    filled: { backgroundColor: colors.skyShade01DM2, color: colors.darkBlue },
    button: { minHeight: touchSize, paddingVertical: space.xs },
    inFoot: { flexGrow: 1, paddingHorizontal: space.s },
    buttonLabel: { color: colors.darkBlue, fontSize: textSize.label },
    quietLabel: { color: colors.blackDM1 },
    outlined: { backgroundColor: colors.transparent, borderWidth: 1 },
  });
