import { useState } from 'react';

import { useLoaded } from '@/common/useLoaded';

export type Load<Figures> = (days: number) => Promise<{ data: Figures } | undefined>;

/**
 * A panel with figures about the last so many days. They are loaded when it is first opened and for other days;
 * if that failed, also when it is opened again.
 */
export function usePanel<Figures>(load: Load<Figures>, startsOpen: boolean) {
  const [isOpen, setOpen] = useState(startsOpen);
  const [days, setDays] = useState(7);
  const [tries, setTries] = useState(startsOpen ? 1 : 0);
  const figures = useLoaded(() => load(days), `${days}`, tries);

  function toggle() {
    const hasFailed = figures.failure !== undefined && !figures.isLoading;
    if (!isOpen && (!tries || hasFailed)) setTries(tries + 1);
    setOpen(!isOpen);
  }
  return { isOpen, toggle, days, setDays, figures };
}
