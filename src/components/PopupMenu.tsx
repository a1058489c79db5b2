import {
  type ComponentRef,
  type ReactNode,
  type RefObject,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { device } from '@/platform/device';

import { ScrollView, Text, Touchable } from './basics';
import { Layer } from './layers';

type ViewNode = ComponentRef<typeof View>;

export type MenuItem = {
  label: string;
  /** Stands before the label. */
  icon?: ReactNode;
  /** Shows a tick. */
  selected?: boolean;
  disabled?: boolean;
  onPress(): void;
};

type Props = {
  items: readonly MenuItem[];
  /** For screen readers, when the button holds no text. */
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Fills the selected item, in place of the tick. */
  selectedColor?: string;
  style?: StyleProp<ViewStyle>;
  /** The face of the button; it may show whether the menu is open. */
  children: ReactNode | ((open: boolean) => ReactNode);
};

/** A button with a small menu that opens beside it. */
export function PopupMenu({ items, selectedColor, children, style, ...button }: Props) {
  const [open, setOpen] = useState(false);
  const anchor = useRef<ViewNode>(null);
  return (
    <>
      <Touchable
        {...button}
        ref={anchor}
        aria-expanded={open}
        onPress={() => setOpen(true)}
        style={style}
      >
        {typeof children === 'function' ? children(open) : children}
      </Touchable>
      {open && (
        <Layer>
          <Menu
            items={items}
            selectedColor={selectedColor}
            anchor={anchor}
            close={() => setOpen(false)}
          />
        </Layer>
      )}
    </>
  );
}

type MenuProps = {
  items: readonly MenuItem[];
  selectedColor?: string;
  anchor: RefObject<ViewNode | null>;
  close(): void;
};

function Menu({ items, selectedColor, anchor, close }: MenuProps) {
  const styles = useStyles(myStyles);
  const insets = useSafeAreaInsets();
  const screen = useRef<ViewNode>(null);
  const [place, setPlace] = useState<ViewStyle>();
  useEffect(
    () =>
      device.onBackKey(() => {
        close();
        return true;
      }),
    [close],
  );

  /** On the side of the button where there is more room. */
  const measure = () =>
    screen.current?.measureInWindow((left, top, width, height) =>
      anchor.current?.measureInWindow((x, y, buttonWidth, buttonHeight) => {
        const above = y - top;
        const below = height - above - buttonHeight;
        const before = x - left;
        const after = width - before - buttonWidth;
        setPlace({
          ...(below >= above
            ? { top: height - below, maxHeight: below - insets.bottom - space.s }
            : { bottom: height - above, maxHeight: above - insets.top - space.s }),
          ...(after >= before
            ? { left: Math.max(before, space.s) }
            : { right: Math.max(after, space.s) }),
        });
      }),
    );

  return (
    <View ref={screen} onLayout={measure} onAccessibilityEscape={close} style={styles.screen}>
      <Pressable testID="backdrop" accessible={false} onPress={close} style={styles.screen} />
      <View accessibilityRole="menu" style={[styles.menu, place ?? styles.unplaced]}>
        <ScrollView>
          {items.map(({ label, icon, selected = false, disabled, onPress }) => (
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
              <Text style={[styles.label, selected && selectedColor && styles.onColor]}>
                {label}
              </Text>
              {selected && !selectedColor && (
                <Image source={Images.check} resizeMode="contain" style={styles.tick} />
              )}
            </Touchable>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    screen: StyleSheet.absoluteFill,
    menu: {
      backgroundColor: colors.whiteDM4,
      borderColor: colors.grayShade62,
      borderRadius: radius.m,
      borderWidth: StyleSheet.hairlineWidth, // dark menus would melt into dark cards
      boxShadow: '0 4px 20px rgba(0, 0, 0, 0.25)',
      maxWidth: '90%',
      minWidth: 132,
      paddingVertical: space.xs,
      position: 'absolute',
    },
    /** For the moment until the button has been found. */
    unplaced: { opacity: 0 },
    item: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.m,
      minHeight: touchSize,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
    dimmed: { opacity: 0.4 },
    label: { flexGrow: 1, flexShrink: 1, fontFamily: Fonts.medium, fontSize: textSize.body },
    onColor: { color: colors.white },
    tick: { height: 16, tintColor: colors.blackDM1, width: 16 },
  });
