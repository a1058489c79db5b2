import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Calls when another screen opens above the question. */
export function useCovered(onCovered: () => void) {
  const navigation = use(NavigationContext);
  const latest = useEffectEvent(onCovered);
  useEffect(() => navigation?.addListener('blur', () => latest()), [navigation]);
}
