import type { PayloadAction } from '@reduxjs/toolkit';

/** Puts the given fields over the state, each one whole. */
export function merge<State extends object>(
  state: State,
  { payload }: PayloadAction<Partial<State>>,
) {
  Object.assign(state, payload);
}
