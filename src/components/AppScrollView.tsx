import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { space } from '@/common/theme';

/** For pages with text fields: the one in use stays in sight above the keyboard. */
export const AppScrollView = (props: ComponentProps<typeof KeyboardAwareScrollView>) => (
  <KeyboardAwareScrollView
    bounces={false}
    overScrollMode="never"
    bottomOffset={space.xl}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    {...props}
  />
);
