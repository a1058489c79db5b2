import { useRef } from 'react';

import { emitEvents, useAppEvent } from '@/common/events';
import { useInFront } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { store } from '@/store';

/** Calls when the student comes back to a running question after having left the app. */
export function useInterruption(onReturn: () => void) {
  const isInFront = useInFront();
  const hasLeft = useRef(false);
  useAppEvent(emitEvents.appStateChange, (state) => {
    runtime.previousAppState = state;
    if (state === 'background') hasLeft.current = !runtime.isCameraGalleryModal;
    if (state !== 'active' || !hasLeft.current) return;
    hasLeft.current = false;
    if (isInFront() && !store.getState().ActiveQuestion.isAnswerSubmitted) onReturn();
  });
}
