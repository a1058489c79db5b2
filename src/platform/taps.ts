import type { Push, TappedNotification } from './push';

type Taps = Pick<Push, 'onTap' | 'forgetTap'> & { tell(tap: TappedNotification): void };

/** Keeps a tap until somebody listens. */
export function tapsToTell(): Taps {
  let waiting: TappedNotification | undefined;
  let listener: ((tap: TappedNotification) => void) | undefined;
  return {
    tell(tap) {
      if (listener) listener(tap);
      else waiting = tap;
    },
    onTap(newListener) {
      listener = newListener;
      if (waiting) newListener(waiting);
      waiting = undefined;
      return () => {
        if (listener === newListener) listener = undefined;
      };
    },
    forgetTap: () => void (waiting = undefined),
  };
}
