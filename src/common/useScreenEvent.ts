import { useEffect } from 'react';

import { telemetry } from '@/platform/telemetry';

/** Counts the opening of a screen, by its name in `Const.analytics`. */
export function useScreenEvent(name: string) {
  useEffect(() => telemetry.event(name), [name]);
}
