import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { emitEvents, useAppEvent } from '@/common/events';
import { useLatest } from '@/common/latest';

/**
 * Loads whenever the student comes back to the home screen or pulls it down. A load that fails leaves what was
 * there.
 */
export function useFreshData<T>(load: () => Promise<{ data: T } | undefined>): T | undefined {
  const [shown, setShown] = useState<{ data: T }>();
  const isFocused = useIsFocused();
  const begin = useLatest();

  function reload() {
    const isLate = begin();
    void load().then((answer) => (answer && !isLate() ? setShown(answer) : undefined));
  }

  const onFocus = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
  useAppEvent(emitEvents.onHomeScreenRefresh, reload);
  return shown?.data;
}
