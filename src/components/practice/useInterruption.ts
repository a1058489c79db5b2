import { NavigationContext } from '@react-navigation/native';
import { use, useRef } from 'react';

import { Const } from '@/common/constants';
import { emitEvents, useAppEvent } from '@/common/events';
import { store } from '@/store';

/** Calls when the student comes back to a running question after having left the app. */
export function useInterruption(onReturn: () => void) {
  const navigation = use(NavigationContext);
  const hasLeft = useRef(false);
  useAppEvent(emitEvents.appStateChange, (state) => {
    Const.previousAppState = state;
    if (state === 'background') hasLeft.current = !Const.isCameraGalleryModal;
    if (state !== 'active' || !hasLeft.current) return;
    hasLeft.current = false;
    const isInFront = !navigation || navigation.isFocused();
    if (isInFront && !store.getState().ActiveQuestion.isAnswerSubmitted) onReturn();
  });
}
