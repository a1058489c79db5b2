import { useEffect, useEffectEvent, useState } from 'react';

import { useLatest } from './latest';
import { getNetworkStatus, requireOnline } from './utility/device';

/** Why nothing came. */
export type Failure = 'offline' | 'failed';

type Shown<T> = {
  isLoading: boolean;
  /** The last answer. It outlives a load that fails. */
  data?: T;
  failure?: Failure;
  /** The server's own words about it. */
  reason?: string;
};
type Kept<T> = Shown<T> & { wish: string; visit: number };
export type Loaded<T> = Shown<T> & { reload(): Promise<void> };

/** Hears why the server refuses, when it says so. */
export type Tell = (reason: string) => void;
type Load<T> = (tell: Tell) => Promise<{ data: T } | undefined>;

/**
 * What a screen shows of the back-end. It loads when the screen opens and when `wish` names something else;
 * with `useVisits()`, also whenever the student comes back. Visit 0 is yet to come: nothing is loaded before it.
 */
export function useLoaded<T>(load: Load<T>, wish = '', visit = 1): Loaded<T> {
  const [kept, setKept] = useState<Kept<T>>({ wish, visit, isLoading: true });
  const shown: Shown<T> =
    kept.wish === wish
      ? { ...kept, isLoading: kept.isLoading || kept.visit !== visit }
      : { isLoading: true };
  const begin = useLatest();

  async function ask(): Promise<Shown<T>> {
    let reason: string | undefined;
    const tell = (told: string) => void (reason = told);
    const answer = (await requireOnline()) ? await load(tell) : undefined;
    if (answer) return { isLoading: false, data: answer.data };
    const failure = (await getNetworkStatus()) ? 'failed' : 'offline';
    return { isLoading: false, data: shown.data, failure, reason };
  }
  function fetch() {
    const isLate = begin();
    return ask().then((outcome) => (isLate() ? undefined : setKept({ wish, visit, ...outcome })));
  }
  async function reload() {
    setKept({ ...shown, wish, visit, isLoading: true });
    await fetch();
  }

  const open = useEffectEvent((_wish: string, asked: number) => void (asked && fetch()));
  useEffect(() => open(wish, visit), [wish, visit]);

  return { ...shown, reload };
}
