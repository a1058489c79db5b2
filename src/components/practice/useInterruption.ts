import { Const } from '@/common/constants';
import { emitEvents } from '@/common/events';
import { store } from '@/store';

import { useQuestionEvent } from './useQuestionEvent';

/** Calls when the student comes back to a running question after having left the app. */
export function useInterruption(onReturn: () => void) {
  useQuestionEvent(emitEvents.appStateChange, (state) => {
    const hadLeft = Const.previousAppState === 'background' && !Const.isCameraGalleryModal;
    Const.previousAppState = state;
    const { isAnswerSubmitted } = store.getState().ActiveQuestion;
    if (state === 'active' && hadLeft && !isAnswerSubmitted) onReturn();
  });
}
