import type { Push, TappedNotification } from './push';

/** Keeps a tap until somebody listens. */
export function tapsToTell(): { tell(tap: TappedNotification): void; onTap: Push['onTap'] } {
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
  };
}
