import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles } from '@/common/theme';

import { Text, Touchable } from './basics';
import { Popup, type PopupButtonProps } from './Popup';

export type MenuItem = {
  label: string;
  /** Stands before the label. */
  icon?: ReactNode;
  /** Shows a tick. */
  selected?: boolean;
  disabled?: boolean;
  onPress(): void;
};

type Props = PopupButtonProps & {
  items: readonly MenuItem[];
  /** Fills the selected item, in place of the tick. */
  selectedColor?: string;
};

/** A button with a small menu that opens beside it. */
export function PopupMenu({ items, selectedColor, ...button }: Props) {
  const styles = useStyles(myStyles);
  return (
    <Popup
      {...button}
      role="menu"
      renderContent={(close) =>
        items.map(({ label, icon, selected = false, disabled, onPress }) => (
          <Touchable
            key={label}
            accessibilityRole="menuitem"
            aria-selected={selected}
            disabled={disabled}
            onPress={() => {
              close();
              onPress();
            }}
            style={[
              styles.item,
              disabled && !selected && styles.dimmed,
              selected && { backgroundColor: selectedColor },
            ]}
          >
            {icon}
            <Text style={[styles.label, selected && selectedColor && styles.onColor]}>{label}</Text>
            {selected && !selectedColor && (
              <Image source={Images.check} resizeMode="contain" style={styles.tick} />
            )}
          </Touchable>
        ))
      }
    />
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    item: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.m,
      minHeight: touchSize,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
    dimmed: { opacity: 0.4 },
    label: {
      flexGrow: 1,
      flexShrink: 1,
      fontFamily: Fonts.medium,
      fontSize: textSize.body,
      minWidth: 0, // browsers would not break long words
    },
    onColor: { color: colors.white },
    tick: { height: 16, tintColor: colors.blackDM1, width: 16 },
  });
