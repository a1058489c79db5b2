import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, Keyboard, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { showToast } from '@/common/toast';
import { useText } from '@/localisation';

import { Text, TextInput, Touchable } from '../basics';
import { toPageBoxes } from './pages';
import type { BlockProps } from './useQuestionList';

/** Leads from page to page. */
export function PaginationItems({ color, list }: BlockProps) {
  const styles = useStyles(myStyles);
  const { currentPageCount: current, totalPageNumber: total } = list.state;
  const open = (page: number) => void list.change({ currentPageCount: page });
  return (
    <View style={styles.bar}>
      <GoTo color={color} list={list} />
      {total > 0 && (
        <View style={styles.pages}>
          <Arrow
            label="Previous page"
            image={Images.arrowLeft}
            disabled={list.isLoading || current <= 1}
            onPress={() => open(current - 1)}
          />
          {toPageBoxes(current, total).map(({ page, isCurrent }, place) =>
            page === undefined ? (
              <Text key={place}>...</Text>
            ) : (
              <Touchable
                key={place}
                accessibilityLabel={`Page ${page}`}
                aria-selected={isCurrent}
                disabled={isCurrent || list.isLoading}
                onPress={() => open(page)}
                style={styles.touch}
              >
                <View
                  style={[
                    styles.box,
                    { borderColor: color },
                    isCurrent && { backgroundColor: color },
                  ]}
                >
                  <Text style={[styles.number, isCurrent && styles.current]}>{page}</Text>
                </View>
              </Touchable>
            ),
          )}
          <Arrow
            label="Next page"
            image={Images.arrowRight}
            disabled={list.isLoading || current >= total}
            onPress={() => open(current + 1)}
          />
        </View>
      )}
    </View>
  );
}

/** A typed page opens when the box is left, however that happens. */
function GoTo({ list }: BlockProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  const [typed, setTyped] = useState('');
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const { currentPageCount: current, totalPageNumber: total } = list.state;

  // Android's back key hides the keyboard, but stays in the box.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => subscription.remove();
  }, []);

  function leave() {
    setTyped('');
    const page = Number(typed);
    if (list.isLoading || !Number.isInteger(page) || page < 1) return;
    if (page === current && !list.isMp3) return;
    if (page <= total) void list.change({ currentPageCount: page });
    else if (page > 1) showToast(t('VEXA_515'));
  }

  return (
    <View style={styles.goTo}>
      <Text numberOfLines={1} style={styles.label}>
        {t('VEXA_232')}
      </Text>
      <TextInput
        ref={field}
        value={typed}
        onChangeText={setTyped}
        onBlur={leave}
        accessibilityLabel={t('VEXA_232')}
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={5}
        hitSlop={space.s}
        style={styles.field}
      />
      <Text style={styles.label}>/{total}</Text>
    </View>
  );
}

type ArrowProps = {
  label: string;
  image: ImageSourcePropType;
  disabled: boolean;
  onPress(): void;
};

function Arrow({ label, image, disabled, onPress }: ArrowProps) {
  const styles = useStyles(myStyles);
  return (
    <Touchable
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.touch, disabled && styles.dimmed]}
    >
      <Image source={image} resizeMode="contain" style={styles.arrow} />
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      backgroundColor: colors.whiteDM2,
      borderColor: colors.lightGrayColorDM1,
      borderTopWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      justifyContent: 'space-between',
      minHeight: touchSize + space.s,
      paddingLeft: space.l,
      paddingRight: space.s,
    },
    goTo: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: space.xs },
    label: { flexShrink: 1, fontSize: textSize.label },
    field: {
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.s,
      borderWidth: 1,
      flexBasis: touchSize,
      flexGrow: 0,
      fontSize: textSize.label,
      minHeight: 32,
      paddingVertical: 0,
      textAlign: 'center',
    },
    pages: { alignItems: 'center', flexDirection: 'row' },
    touch: {
      alignItems: 'center',
      height: touchSize + space.s,
      justifyContent: 'center',
      minWidth: 36,
      paddingHorizontal: space.xs,
    },
    box: {
      alignItems: 'center',
      borderRadius: radius.s,
      borderWidth: 1,
      height: 28,
      justifyContent: 'center',
      minWidth: 28,
      paddingHorizontal: space.xs,
    },
    number: { fontFamily: Fonts.semi_bold, fontSize: textSize.label },
    current: { color: colors.white },
    dimmed: { opacity: 0.3 },
    arrow: { height: 20, tintColor: colors.blackDM1, width: 20 },
  });
