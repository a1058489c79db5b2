import { Hono } from 'hono';

import type { State } from '../state.ts';

/** The services beside the back-end. They know no students, and answer in their own way. */
export const outside = (state: State) =>
  new Hono()
    .get('/v0.1/public/codepush/update_check', (c) => c.json({ update_info: state.update }))
    .get('/remoteConfig', (c) => c.json(state.remoteConfig))
    .get('/probe', (c) => c.body(null, 200));
