import { useRef, useState } from 'react';

/** A state whose newest value can be read before the page is drawn anew: a second tap may come earlier. */
export function useLive<T>(first: T) {
  const [shown, show] = useState(first);
  const latest = useRef(first);
  return {
    shown,
    now: () => latest.current,
    set(value: T) {
      latest.current = value;
      show(value);
    },
  };
}
