import { useEffect } from 'react';

import { EventEmitter } from '@/common/speechBus';
import { speech } from '@/platform/speech';

/** Passes on what the recogniser hears, to whichever question listens. It draws nothing. */
export function VoiceComponent() {
  useEffect(
    () =>
      speech.hear({
        onStart: () => EventEmitter.dispatch('onSpeechStart'),
        onPartialResult: (text) => EventEmitter.dispatch('onSpeechPartialResults', text),
        onResult: (text) => EventEmitter.dispatch('onSpeechResults', text),
        onEnd: () => EventEmitter.dispatch('onSpeechEnd'),
        onError: (code) => EventEmitter.dispatch('onSpeechError', code),
      }),
    [],
  );
  return null;
}
