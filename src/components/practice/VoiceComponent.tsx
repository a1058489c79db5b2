import { useEffect } from 'react';

import { EventEmitter } from '@/common/speechBus';
import { showToast } from '@/common/toast';
import { speech } from '@/platform/speech';

import { speechAdvice } from './speechAdvice';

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
          showToast(speechAdvice(code)); // stays as long as there is no connection: it tries again and again
          EventEmitter.dispatch('onSpeechError', code);
        },
      }),
    [],
  );
  return null;
}
