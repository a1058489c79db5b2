import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { type Colors, Opacity } from '@/common/palette';
import type { SectionIndex, TaskCode, TaskType } from '@/common/taskTypes';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';

import type { useSearchList } from './useSearchList';

type CategoriesProps = {
  categories: ReturnType<typeof useSearchList>['CategoryDetail'];
  chosen: SectionIndex;
  onChoose(category: SectionIndex): void;
};

/** The four sections, over the whole width. */
export function Categories({ categories, chosen, onChoose }: CategoriesProps) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.categories}>
      {categories.map(({ categoryIndex, title, icon, color }) => {
        const isChosen = categoryIndex === chosen;
        return (
          <Touchable
            key={categoryIndex}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(categoryIndex)}
            style={[
              styles.category,
              { borderColor: color },
              isChosen && { backgroundColor: color },
            ]}
          >
            <View style={[styles.circle, { backgroundColor: color }, isChosen && styles.white]}>
              <Image
                source={icon}
                resizeMode="contain"
                style={[styles.icon, isChosen && { tintColor: color }]}
              />
            </View>
            <Text numberOfLines={1} style={[styles.title, { color }, isChosen && styles.onColor]}>
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

type TypesProps = {
  types: TaskType[];
  color: string;
  chosen: TaskCode;
  onChoose(type: TaskCode): void;
};

/** The task types of a section by their short names. */
export function Types({ types, color, chosen, onChoose }: TypesProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.types}
      style={styles.typesRow}
    >
      {types.map(({ type, searchName, nameKey }) => {
        const isChosen = type === chosen;
        return (
          <Touchable
            key={type}
            accessibilityLabel={t(nameKey)}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(type)}
            style={styles.touch}
          >
            <View
              style={[
                styles.type,
                {
                  backgroundColor: isChosen ? color : `${color}${Opacity[20]}`,
                  borderColor: color,
                },
              ]}
            >
              <Text style={[styles.title, { color }, isChosen && styles.onColor]}>
                {searchName}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    categories: { flexDirection: 'row', gap: space.xs, paddingHorizontal: space.l },
    category: {
      alignContent: 'center',
      alignItems: 'center',
      borderRadius: radius.round,
      borderWidth: 1,
      flex: 1,
      columnGap: space.xs,
      flexDirection: 'row',
      flexWrap: 'wrap', // on narrow phones the title stands under the icon
      justifyContent: 'center',
      minHeight: touchSize,
      padding: space.xs,
    },
    circle: {
      alignItems: 'center',
      borderRadius: radius.round,
      height: 20,
      justifyContent: 'center',
      width: 20,
    },
    white: { backgroundColor: colors.white },
    icon: { height: 12, tintColor: colors.white, width: 12 },
    title: { maxWidth: '100%', fontFamily: Fonts.semi_bold, fontSize: textSize.small },
    onColor: { color: colors.white },
    typesRow: { flexGrow: 0 },
    types: { gap: space.s, paddingHorizontal: space.l, paddingVertical: space.xs },
    touch: { justifyContent: 'center', minHeight: touchSize, minWidth: touchSize },
    type: {
      alignItems: 'center',
      borderRadius: radius.round,
      borderWidth: 1,
      paddingHorizontal: space.m,
      paddingVertical: space.xs,
    },
  });
