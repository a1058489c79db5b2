import { useEffect, useEffectEvent, useState } from 'react';

import { network } from '@/platform/network';

import { requireOnline } from './utility/device';

/** Loads what a screen shows: when it opens or, for a student who is offline then, once the connection is back. */
export function useLoadOnline(load: () => Promise<void>) {
  const [isOffline, setOffline] = useState(false);
  const onOnline = useEffectEvent(load);
  useEffect(() => {
    if (isOffline) return network.onChange((online) => online && setOffline(false));
    void requireOnline().then((online) => (online ? onOnline() : setOffline(true)));
  }, [isOffline]);
}
