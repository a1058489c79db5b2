import { useState } from 'react';

import { type Tell, useLoaded } from '@/common/useLoaded';

export type Load<Figures> = (days: number, tell: Tell) => Promise<{ data: Figures } | undefined>;

/**
 * A panel with figures about the last so many days. They are loaded when it is first opened and for other days;
 * if that failed, also when it is opened again. What was there before outlives a failure.
 */
export function usePanel<Figures>(load: Load<Figures>, startsOpen: boolean) {
  const [isOpen, setOpen] = useState(startsOpen);
  const [days, setDays] = useState(7);
  const [loads, setLoads] = useState(startsOpen ? 1 : 0);
  const figures = useLoaded((tell) => load(days, tell), '', loads);
  return {
    isOpen,
    days,
    figures,
    toggle() {
      setOpen(!isOpen);
      if (!isOpen && (!loads || figures.failure)) setLoads(loads + 1);
    },
    choose(range: number) {
      setDays(range);
      setLoads(loads + 1);
    },
  };
}
