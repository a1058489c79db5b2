import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Colors } from '@/common/palette';
import { radius, space, touchSize, useStyles } from '@/common/theme';

import { AppModal } from './AppModal';
import { ScrollView, Touchable } from './basics';

type Props = {
  visible?: boolean;
  onClose?: () => void;
  customStyle?: StyleProp<ViewStyle>;
  /** Leaves out the handle; the back key and a tap beside the sheet still close it. */
  disableClose?: boolean;
  children?: ReactNode;
};

/** A sheet that slides up from the lower edge; it scrolls when it is higher than the screen. */
export function AppBottomSheet({
  visible = false,
  onClose = () => {},
  customStyle,
  disableClose = false,
  children,
}: Props) {
  const styles = useStyles(myStyles);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppModal
      visible={visible}
      onRequestClose={onClose}
      animationType="slideInUp"
      animationCloseType="slideOutDown"
      customStyle={[styles.layer, { paddingTop: top + space.xl }]}
      avoidKeyboard
    >
      <View style={[styles.panel, { paddingBottom: bottom + space.xl }, customStyle]}>
        {disableClose ? (
          <View style={styles.top} />
        ) : (
          <Touchable accessibilityLabel="Close" onPress={onClose} style={styles.handle}>
            <View style={styles.bar} />
          </Touchable>
        )}
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          {children}
        </ScrollView>
      </View>
    </AppModal>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    layer: { justifyContent: 'flex-end' },
    panel: {
      backgroundColor: colors.whiteDM2,
      borderTopLeftRadius: radius.l,
      borderTopRightRadius: radius.l,
      flexShrink: 1,
      width: '100%',
    },
    content: { flexGrow: 0 },
    top: { height: space.xl },
    handle: {
      alignItems: 'center',
      alignSelf: 'center',
      height: touchSize,
      justifyContent: 'center',
      width: 120,
    },
    bar: { backgroundColor: colors.blackDM1, borderRadius: radius.round, height: 5, width: 48 },
  });
