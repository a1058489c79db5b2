import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { type DescribeImageCategory, describeImageCategory } from '@/api/records/question';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { list as listOf } from '@/common/read';
import { radius, space, textSize, touchSize } from '@/common/theme';
import { Text } from '@/components/basics';
import { PopupMenu } from '@/components/PopupMenu';
import type { BlockProps } from '@/components/questionList/useQuestionList';
import { useText } from '@/localisation';
import { useAppDispatch, useAppSelector } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';

/** Bar charts, maps and the like: the kinds of pictures that Describe Image has. */
export function PictureCategories({ color, list }: BlockProps) {
  const t = useText();
  const dispatch = useAppDispatch();
  const types = useAppSelector((state) => state.ActiveQuestion.describeImageTypes);
  const isKnown = useAppSelector((state) => state.ActiveQuestion.describeImageTypeFilterApiCalled);
  const all = { id: -1, category_name: t('VEXA_224') };

  const load = useEffectEvent(() => {
    if (isKnown) return;
    const keep = (answer?: { data: DescribeImageCategory[] }) => {
      if (!answer) return;
      dispatch(
        ActiveQuestion.actions.updateActiveQuestionState({
          describeImageTypes: [all, ...answer.data],
          describeImageTypeFilterApiCalled: true,
        }),
      );
    };
    void ask(EndPoints.describeImageCategory, null, { read: listOf(describeImageCategory) }).then(
      keep,
    );
  });
  useEffect(() => load(), []);

  const chosen = list.state.describeImageTypeFilter ?? all.id;
  const offered = types.length ? types : [all];
  const items = offered.map(({ id, category_name }) => ({
    label: category_name,
    selected: id === chosen,
    disabled: id === chosen,
    onPress: () => void list.change({ describeImageTypeFilter: id === all.id ? null : id }),
  }));
  return (
    <PopupMenu items={items} selectedColor={color} disabled={list.isLoading} style={styles.touch}>
      <View style={[styles.pill, { borderColor: color }]}>
        <Text numberOfLines={1} style={[styles.label, { color }]}>
          {offered.find(({ id }) => id === chosen)?.category_name ?? all.category_name}
        </Text>
        <Image
          source={Images.arrowDown}
          resizeMode="contain"
          style={[styles.arrow, { tintColor: color }]}
        />
      </View>
    </PopupMenu>
  );
}

const styles = StyleSheet.create({
  touch: { flexShrink: 1, justifyContent: 'center', minHeight: touchSize },
  pill: {
    alignItems: 'center',
    borderRadius: radius.round,
    borderWidth: 1,
    flexDirection: 'row',
    gap: space.xs,
    minHeight: 32,
    paddingHorizontal: space.m,
  },
  label: { flexShrink: 1, fontFamily: Fonts.semi_bold, fontSize: textSize.small },
  arrow: { height: 10, width: 10 },
});
