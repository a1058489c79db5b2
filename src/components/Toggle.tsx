import type { ComponentProps } from 'react';
import { Platform, Switch } from 'react-native';

import { useTheme } from '@/common/theme';

type Props = Pick<
  ComponentProps<typeof Switch>,
  'value' | 'onValueChange' | 'disabled' | 'accessibilityLabel'
> & {
  /** While it is on. */
  color: string;
};

export function Toggle({ color, ...props }: Props) {
  const { colors } = useTheme();
  return (
    <Switch
      {...props}
      thumbColor={colors.white}
      trackColor={{ true: color, false: colors.grayShade62 }}
      // Browsers colour the thumb of an open switch by a property of their own.
      {...(Platform.OS === 'web' && { activeThumbColor: colors.white })}
    />
  );
}
