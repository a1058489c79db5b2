import { useEffect, useEffectEvent } from 'react';

import { device } from '@/platform/device';

import { useAppNavigation } from './navigation';

/** Android's back key, while this screen is in front: a notification can open another one above it. */
export function useBackKey(onBack: () => unknown, isWanted = true): void {
  const navigation = useAppNavigation();
  const hear = useEffectEvent(() => {
    const isInFront = navigation.isFocused();
    if (isInFront) onBack();
    return isInFront;
  });
  useEffect(() => (isWanted ? device.onBackKey(() => hear()) : undefined), [isWanted]);
}
