import type { Dispatch, SetStateAction } from 'react';

/**
 * A copy of a plain record, as from JSON. What the record mentions twice is left out the second time, so never
 * copy a whole slice of the store.
 */
export function deepClone<T>(value: T): T {
  const seen = new WeakSet<object>();
  const text = JSON.stringify(value, (_key, part: unknown) => {
    if (typeof part !== 'object' || part === null) return part;
    if (seen.has(part)) return undefined;
    seen.add(part);
    return part;
  });
  return text && JSON.parse(text);
}

/** Changes some fields of a component's state. */
export const setState = <State extends object>(
  patch: Partial<NoInfer<State>>,
  setter: Dispatch<SetStateAction<State>>,
) => setter((state) => ({ ...state, ...patch }));
