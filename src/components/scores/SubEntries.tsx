import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { space, textSize, touchSize } from '@/common/theme';
import type { Tell } from '@/common/useLoaded';
import { useText } from '@/localisation';

import { Text, Touchable } from '../basics';
import { SubCommentSkeleton } from '../skeletons/lists';
import { useSectionColor } from '../taskType';
import { TryAgain } from '../TryAgain';
import { usePages } from './usePages';

type Props<Row> = {
  rows: Row[] | undefined;
  /** Those among them that the student has just written. */
  written: readonly number[];
  /** The server has some. */
  isAny: boolean;
  /** It has more than these. Undefined until the first page has come. */
  isMore: boolean | undefined;
  /** A new one is on its way to the server. */
  isSaving: boolean;
  ask(page: number, tell: Tell): Promise<(Row | undefined)[] | undefined>;
  keep(page: { subComments: Row[]; isMore: boolean }): void;
  children(row: Row): ReactElement;
};

/** What students say under an entry: three at first, and three more at each wish. */
export function SubEntries<Row extends { id: number }>({
  rows = [],
  written,
  isAny,
  isMore,
  isSaving,
  ask,
  keep,
  children,
}: Props<Row>) {
  const t = useText();
  const color = useSectionColor();
  const pages = usePages({
    size: 3,
    rows: rows.filter(({ id }) => !written.includes(id)),
    isMore: isMore === true,
    isLoaded: !isAny || isMore !== undefined,
    ask,
    keep: (subComments, hasMore) => keep({ subComments, isMore: hasMore }),
  });

  if (pages.isLoadingFirst) return <SubCommentSkeleton />;
  return (
    <>
      {isSaving && <SubCommentSkeleton />}
      {/* Out of sight they keep their editors: what one of them sends may come back. */}
      {rows.length > 0 && (
        <View style={[styles.list, isSaving && styles.hidden]}>
          {rows.map((row) => (
            <View key={row.id}>{children(row)}</View>
          ))}
          {pages.isMore && !pages.failure && (
            <Touchable disabled={pages.isLoadingMore} onPress={pages.loadMore} style={styles.more}>
              <Text style={[styles.moreLabel, { color }]}>{t('VEXA_200')}</Text>
            </Touchable>
          )}
        </View>
      )}
      {pages.failure && <TryAgain failure={pages.failure} onPress={pages.retry} />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.m, paddingTop: space.s },
  hidden: { display: 'none' },
  more: { alignSelf: 'center', justifyContent: 'center', minHeight: touchSize },
  moreLabel: { fontFamily: Fonts.bold, fontSize: textSize.label },
});
