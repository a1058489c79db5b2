import { createContext, use, useRef } from 'react';

/** True within a dialog. */
export const InDialog = createContext(false);

const DOUBLE_TAP = 500;

/**
 * In a dialog a button acts once, however fast it is tapped: it answers again when its action has ended.
 * Elsewhere every tap counts.
 */
export function useOnce(action: () => unknown): () => void {
  const inDialog = use(InDialog);
  const acting = useRef(false);
  if (!inDialog) return () => void action();
  return () => {
    if (acting.current) return;
    const ended = action();
    acting.current = true;
    const pause = new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
    void Promise.all([ended, pause]).finally(() => {
      acting.current = false;
    });
  };
}
