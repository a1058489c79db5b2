import { useRef, useState } from 'react';

const DOUBLE_TAP = 500;

/** A button acts once, however fast it is tapped: it answers again when its action has ended. */
export function useOnce<Args extends unknown[]>(action: (...args: Args) => unknown) {
  const [isActing, setActing] = useState(false);
  const acting = useRef(false); // a second tap can come before the button is drawn anew

  function mark(now: boolean) {
    acting.current = now;
    setActing(now);
  }
  function act(...args: Args) {
    if (acting.current) return;
    const ended = action(...args);
    mark(true);
    const pause = new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
    void Promise.all([ended, pause]).finally(() => mark(false));
  }
  return { act, isActing };
}
