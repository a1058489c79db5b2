import type { ReactElement } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { sectionColor } from '@/common/palette';
import { space, textSize, touchSize, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { distinct } from '@/store/comments';

import { Text, Touchable } from '../basics';
import { useTaskType } from '../practice/taskType';
import { SubCommentSkeleton } from '../skeletons';
import { usePages } from './usePages';

type Props<Row> = {
  /** Undefined until the first page has come. */
  rows: Row[] | undefined;
  /** The server has some. */
  isAny: boolean;
  /** A new one is on its way to the server. */
  isSaving: boolean;
  ask(page: number): Promise<Row[] | undefined>;
  /** What is kept by now. */
  known(): Row[] | undefined;
  keep(rows: Row[]): void;
  children(row: Row): ReactElement;
};

/** What students say under an entry: three at first, and three more at each wish. */
export function SubEntries<Row extends { id: number }>({
  rows,
  isAny,
  isSaving,
  ask,
  known,
  keep,
  children,
}: Props<Row>) {
  const t = useText();
  const color = sectionColor(useTheme(), useTaskType().activeIndex);
  const [last, setLast] = useState({ page: 1, isMore: false });
  const pages = usePages({
    size: 3,
    isLoaded: !isAny || rows !== undefined,
    ask,
    keep(arrived, page, isMore) {
      const kept = known() ?? [];
      keep(distinct(page === 1 ? [...arrived, ...kept] : [...kept, ...arrived]));
      setLast({ page, isMore });
    },
  });

  if (pages.isLoadingFirst || isSaving) return <SubCommentSkeleton />;
  if (!rows?.length) return null;
  return (
    <View style={styles.list}>
      {rows.map((row) => (
        <View key={row.id}>{children(row)}</View>
      ))}
      {last.isMore && (
        <Touchable
          disabled={pages.isLoadingMore}
          onPress={() => pages.load(last.page + 1)}
          style={styles.more}
        >
          <Text style={[styles.moreLabel, { color }]}>{t('VEXA_200')}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.m, paddingTop: space.s },
  more: { alignSelf: 'center', justifyContent: 'center', minHeight: touchSize },
  moreLabel: { fontFamily: Fonts.bold, fontSize: textSize.label },
});
