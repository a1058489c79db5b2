import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { space } from '@/common/theme';

/** On iOS a bar with "Done" lies on the keyboard. */
const toolbar = Platform.OS === 'ios' ? 42 : 0;

/** For pages with text fields: the one in use stays in sight above the keyboard. */
export const AppScrollView = (props: ComponentProps<typeof KeyboardAwareScrollView>) => (
  <KeyboardAwareScrollView
    bounces={false}
    overScrollMode="never"
    bottomOffset={space.xl + toolbar}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    {...props}
  />
);
