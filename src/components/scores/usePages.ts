import { useEffect, useEffectEvent, useState } from 'react';

import { useLatest } from '@/common/latest';
import { type Failure, type Tell, tryTo } from '@/common/useLoaded';

type Pages<Row> = {
  /** Rows of a full page: after one, more may follow. */
  size: number;
  /** What the pages have brought so far, and is still there. */
  rows: Row[];
  isMore: boolean;
  /** Whoever shows the list has its first page. When that is cleared, it loads anew. */
  isLoaded: boolean;
  /** Names a filter: without its first page, the list loads anew for another one. */
  wish?: string;
  /** Asks for a page, from 1. Nothing leaves the list as it is: the student can try again. */
  ask(page: number, tell: Tell): Promise<(Row | undefined)[] | undefined>;
  /** Puts a page where the list is kept, beside what has come there meanwhile. */
  keep(rows: Row[], isMore: boolean, isFirst: boolean): void;
};

/** A list that loads page by page. Pages for another question, filter or tab are dropped. */
export function usePages<Row extends { id: number | string }>(list: Pages<Row>) {
  const { size, rows, isMore, wish = '', ask, keep } = list;
  // Who deletes all that shows sees what comes after it.
  const isLoaded = list.isLoaded && (rows.length > 0 || !isMore);
  /** Of which filter the first page is missing. */
  const missing = isLoaded ? undefined : wish;
  const [loading, setLoading] = useState<'first' | 'more' | undefined>(
    isLoaded ? undefined : 'first',
  );
  const [wasMissing, setMissing] = useState(missing);
  if (wasMissing !== missing) {
    setMissing(missing);
    if (missing !== undefined) setLoading('first');
  }
  const [failure, setFailure] = useState<Failure>();
  const begin = useLatest();

  /** Rows that were deleted or added have moved the others to other pages: their count tells where to go on. */
  async function load(which: 'first' | 'more') {
    setLoading(which);
    setFailure(undefined);
    const isLate = begin();
    const known = new Set(which === 'more' ? rows.map(({ id }) => id) : []);
    const isFull = (page?: unknown[]) => page?.length === size;
    const { answer: page, failure: newFailure } = await tryTo(async (tell) => {
      let place = Math.floor(known.size / size) + 1;
      let next = await ask(place, tell);
      while (
        isFull(next) &&
        next?.every((row) => !row || known.has(row.id)) &&
        place < known.size &&
        !isLate()
      )
        next = await ask(++place, tell);
      return next;
    });
    if (isLate()) return;
    if (page)
      keep(
        page.filter((row) => row !== undefined),
        isFull(page),
        which === 'first',
      );
    setFailure(newFailure);
    setLoading(undefined);
  }

  const loadFirst = useEffectEvent(() => {
    begin(); // what is on its way belongs to another filter
    return setTimeout(() => void load('first')); // the question above is drawn first
  });
  useEffect(() => {
    if (missing === undefined) return;
    const timer = loadFirst();
    return () => clearTimeout(timer);
  }, [missing]);

  return {
    /** Placeholders stand in place of the list. */
    isLoadingFirst: loading === 'first',
    /** The next page is on its way, and can't be asked for again. */
    isLoadingMore: loading === 'more',
    /** The page that was asked for last did not come. */
    failure,
    isMore,
    loadMore: () => void load('more'),
    /** Asks once more for what did not come. */
    retry: () => void load(isLoaded ? 'more' : 'first'),
  };
}
