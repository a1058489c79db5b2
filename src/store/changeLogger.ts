import { isAction, type Middleware } from '@reduxjs/toolkit';

import { withoutSecrets } from '@/common/secrets';

type Slices = Record<string, Record<string, unknown>>;

/** The fields that an action has changed, by slice: [before, after]. Large states stay out of the console. */
function changes(before: Slices, after: Slices) {
  const changed = Object.entries(after).flatMap(([slice, state]) => {
    const old = before[slice] ?? {};
    const fields = Object.keys(state).filter((field) => state[field] !== old[field]);
    return fields.map((field) => [`${slice}.${field}`, [old[field], state[field]]]);
  });
  return Object.fromEntries(changed) as Record<string, unknown>;
}

/** Tells a developer what each action did to the state. */
export const changeLogger: Middleware<object, Slices> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const before = getState();
    const result = next(action);
    if (isAction(action)) console.debug(action.type, withoutSecrets(changes(before, getState())));
    return result;
  };
