import { NavigationContext } from '@react-navigation/native';
import { use, useRef } from 'react';

import { emitEvents, useAppEvent } from '@/common/events';
import { runtime } from '@/common/runtime';
import { store } from '@/store';

/** Calls when the student comes back to a running question after having left the app. */
export function useInterruption(onReturn: () => void) {
  const navigation = use(NavigationContext);
  const hasLeft = useRef(false);
  useAppEvent(emitEvents.appStateChange, (state) => {
    runtime.previousAppState = state;
    if (state === 'background') hasLeft.current = !runtime.isCameraGalleryModal;
    if (state !== 'active' || !hasLeft.current) return;
    hasLeft.current = false;
    const isInFront = !navigation || navigation.isFocused();
    if (isInFront && !store.getState().ActiveQuestion.isAnswerSubmitted) onReturn();
  });
}
