const SECOND = 1000;

/**
 * Calls for each second from now on; call the result to stop. Seconds that pass while the phone lets the app
 * sleep are made up for as soon as it wakes, so that leaving the app gains nobody time.
 */
export function everySecond(onSecond: () => void): () => void {
  let next = Date.now() + SECOND;
  let running = true;
  const tick = () => {
    const now = Date.now();
    next = Math.min(next, now + SECOND); // the phone's clock may have been set back
    while (next <= now) {
      next += SECOND;
      onSecond();
      if (!running) return;
    }
    timer = setTimeout(tick, next - Date.now());
  };
  let timer = setTimeout(tick, SECOND);
  return () => {
    running = false;
    clearTimeout(timer);
  };
}
