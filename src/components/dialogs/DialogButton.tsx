import { StyleSheet } from 'react-native';

import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';

type Props = {
  label: string;
  onPress?: () => void;
  disable?: boolean;
  /** Face of a filled button, rim of an outlined one. */
  color: string;
  labelColor: string;
  outlined?: boolean;
};

/** One of the buttons at the foot of a dialog. */
export const DialogButton = ({
  label,
  onPress,
  disable,
  color,
  labelColor,
  outlined = false,
}: Props) => (
  <AppButton
    label={label}
    onPress={onPress}
    disable={disable}
    isBorder={outlined}
    containerStyle={[
      styles.button,
      outlined ? [styles.outlined, { borderColor: color }] : { backgroundColor: color },
    ]}
    labelStyle={{ color: labelColor }}
  />
);

/** The quiet way out. */
export function CancelButton({ onPress }: { onPress?: () => void }) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <DialogButton
      outlined
      label={t('VEXA_48')}
      onPress={onPress}
      color={colors.themeGrayDM1}
      labelColor={colors.blackShade20DM1}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  outlined: { backgroundColor: 'transparent', borderWidth: 1 },
});
