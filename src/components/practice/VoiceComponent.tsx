import { useEffect } from 'react';

import { EventEmitter } from '@/common/speechBus';
import { showToast } from '@/common/toast';
import { isRefusal } from '@/platform/refusals';
import { speech } from '@/platform/speech';

const REFUSAL =
  'Your phone does not turn your speech into text. Allow speech recognition in its settings, and have English installed for it.';

/** Passes on what the recogniser hears, to whichever question listens. It draws nothing. */
export function VoiceComponent() {
  useEffect(
    () =>
      speech.hear({
        onStart: () => EventEmitter.dispatch('onSpeechStart'),
        onPartialResult: (text) => EventEmitter.dispatch('onSpeechPartialResults', text),
        onResult: (text) => EventEmitter.dispatch('onSpeechResults', text),
        onEnd: () => EventEmitter.dispatch('onSpeechEnd'),
        onError(code) {
          if (isRefusal(code)) showToast(REFUSAL);
          EventEmitter.dispatch('onSpeechError', code);
        },
      }),
    [],
  );
  return null;
}
