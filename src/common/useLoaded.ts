import { useEffect, useEffectEvent, useState } from 'react';

import { useLatest } from './latest';
import { getNetworkStatus, requireOnline } from './utility/device';

/** Why nothing came: in the server's own words, where it has some. */
export type Failure = 'offline' | 'failed' | { reason: string };

type Shown<T> = {
  isLoading: boolean;
  /** The last answer. It outlives a load that fails. */
  data?: T;
  /** Of the last try; out of sight while another one is under way. */
  failure?: Failure;
};
type Kept<T> = Shown<T> & { wish: string; visit: number };
export type Loaded<T> = Shown<T> & { reload(): Promise<void> };

/** Hears why the server refuses, when it says so. */
export type Tell = (reason: string) => void;

/** What a request brings or, in place of it, why nothing came. */
export async function tryTo<T>(
  load: (tell: Tell) => Promise<T | undefined>,
): Promise<{ answer: T; failure?: undefined } | { answer?: undefined; failure: Failure }> {
  const refusals: Failure[] = [];
  const answer = await load((reason) => refusals.push({ reason }));
  if (answer !== undefined) return { answer };
  return { failure: refusals[0] ?? ((await getNetworkStatus()) ? 'failed' : 'offline') };
}

/**
 * What a screen shows of the back-end. It loads when the screen opens and when `wish` names something else;
 * with `useVisits()`, also whenever the student comes back. Visit 0 is yet to come: nothing is loaded before it.
 */
export function useLoaded<T>(
  load: (tell: Tell) => Promise<{ data: T } | undefined>,
  wish = '',
  visit = 1,
): Loaded<T> {
  const [kept, setKept] = useState<Kept<T>>({ wish, visit, isLoading: true });
  const isLoading = kept.isLoading || kept.wish !== wish || kept.visit !== visit;
  const shown: Shown<T> = {
    isLoading,
    data: kept.wish === wish ? kept.data : undefined,
    failure: isLoading ? undefined : kept.failure,
  };
  const begin = useLatest();

  async function ask(): Promise<Shown<T>> {
    const { answer, failure } = await tryTo(async (tell) =>
      (await requireOnline()) ? load(tell) : undefined,
    );
    return { isLoading: false, data: answer ? answer.data : shown.data, failure };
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
