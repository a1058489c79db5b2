import { useEffect, useEffectEvent } from 'react';

import { device } from '@/platform/device';

import { useInFront } from './navigation';

/** Android's back key, while this screen is in front: a notification can open another one above it. */
export function useBackKey(onBack: () => unknown, isWanted = true): void {
  const isInFront = useInFront();
  const hear = useEffectEvent(() => {
    if (!isInFront()) return false;
    onBack();
    return true;
  });
  useEffect(() => (isWanted ? device.onBackKey(() => hear()) : undefined), [isWanted]);
}
