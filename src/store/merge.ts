import type { PayloadAction } from '@reduxjs/toolkit';

/** Puts the given fields over the state, each one whole. What the payload leaves undefined stays. */
export function merge<State extends object>(
  state: State,
  { payload }: PayloadAction<Partial<State>>,
) {
  const given = Object.entries(payload).filter(([, value]) => value !== undefined);
  Object.assign(state, Object.fromEntries(given));
}
