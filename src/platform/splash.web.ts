import type { Splash } from './splash';

export const splash: Splash = { hide: () => {} };
