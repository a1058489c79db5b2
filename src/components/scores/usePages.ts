import { useEffect, useEffectEvent, useState } from 'react';

import { useLatest } from '@/common/latest';

type Pages<Row> = {
  /** Rows of a full page: after one, more may follow. */
  size: number;
  /** Whoever shows the list has its first page. When that is cleared, it loads anew. */
  isLoaded: boolean;
  /** Asks for a page, from 1. Nothing leaves the list as it is; no rows end it. */
  ask(page: number): Promise<Row[] | undefined>;
  /** Puts a page where the list is kept, beside what has come there meanwhile. */
  keep(rows: Row[], page: number, isMore: boolean): void;
};

/** A list that loads page by page. Pages for another question, filter or tab are dropped. */
export function usePages<Row>({ size, isLoaded, ask, keep }: Pages<Row>) {
  const [loading, setLoading] = useState<'first' | 'more' | undefined>(
    isLoaded ? undefined : 'first',
  );
  const [wasLoaded, setLoaded] = useState(isLoaded);
  if (wasLoaded !== isLoaded) {
    setLoaded(isLoaded);
    if (!isLoaded) setLoading('first');
  }
  const begin = useLatest();

  async function fetchPage(page: number) {
    const isLate = begin();
    const rows = await ask(page);
    if (isLate()) return;
    if (rows) keep(rows, page, rows.length === size);
    setLoading(undefined);
  }

  const fetchFirst = useEffectEvent(() => void fetchPage(1));
  useEffect(() => {
    if (isLoaded) return;
    const timer = setTimeout(fetchFirst); // the question above is drawn first
    return () => clearTimeout(timer);
  }, [isLoaded]);

  return {
    /** Placeholders stand in place of the list. */
    isLoadingFirst: loading === 'first',
    /** The next page is on its way, and can't be asked for again. */
    isLoadingMore: loading === 'more',
    load(page: number) {
      setLoading(page === 1 ? 'first' : 'more');
      void fetchPage(page);
    },
  };
}
