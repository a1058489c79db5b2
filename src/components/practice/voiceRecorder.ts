import { Latest } from '@/common/latest';
import { EventEmitter } from '@/common/speechBus';
import { playBeep, setTimeoutMethod, soundOff } from '@/common/utility/device';
import { finishPhrase, hearPartly, silence, spokenText } from '@/marking/spokenText';
import { device } from '@/platform/device';
import { speech } from '@/platform/speech';

import { speechAdvice } from './speechAdvice';

/** As long as the beep: the recogniser would silence the rest of it. */
const BEEP = 500;

type Answer = {
  spoken: typeof silence;
  recording?: string;
  /** The recogniser had trouble: this helps. */
  advice?: string;
};

const names = [
  'onSpeechPartialResults',
  'onSpeechResults',
  'onSpeechEnd',
  'onSpeechError',
] as const;
const fallSilent = () => names.forEach((name) => EventEmitter.unsubscribe(name));

/** Whose answer is heard: one question at a time. */
let owner: object | undefined;
/** There is one recogniser: an answer begins when the one before it has ended, whichever question it was for. */
let ended = Promise.resolve();

/** All that is said from now on belongs to this answer, and to no earlier one. */
function hear(answer: Answer) {
  const finish = (words?: string) => {
    answer.spoken = finishPhrase(answer.spoken, words);
  };
  fallSilent();
  EventEmitter.subscribe('onSpeechPartialResults', (words) => {
    answer.spoken = hearPartly(answer.spoken, words);
  });
  EventEmitter.subscribe('onSpeechResults', finish);
  EventEmitter.subscribe('onSpeechEnd', () => finish());
  EventEmitter.subscribe('onSpeechError', (code) => {
    finish();
    answer.advice = speechAdvice(code) ?? answer.advice;
  });
}

async function end(answer: Answer) {
  answer.recording = await speech.stop().catch(() => undefined);
  void soundOff(false);
}

/** Takes down what a student answers, one answer after another. */
export function newVoiceRecorder() {
  const self = {};
  const latest = new Latest();
  let answer: Answer = { spoken: silence };
  let isListening = false;

  /** Also during the beep: then the answer never begins. */
  function stop() {
    latest.begin();
    if (isListening) ended = end(answer);
    isListening = false;
  }
  /** Nothing of an earlier answer is left. */
  function clear() {
    stop();
    answer = { spoken: silence };
  }

  return {
    async start({ hasBeep, isOneWord }: { hasBeep?: boolean; isOneWord?: boolean } = {}) {
      clear();
      const isLate = latest.begin();
      await ended;
      if (hasBeep) await Promise.all([playBeep(), setTimeoutMethod(BEEP)]);
      if (isLate()) return;
      isListening = true;
      owner = self;
      hear(answer);
      void soundOff();
      speech.start(isOneWord ? 'aWord' : 'sentences');
    },
    stop,
    clear,

    /** What was said, once the last word has been understood. Only iOS has a recording. */
    async result(): Promise<{ text: string; recording?: string }> {
      await ended;
      return { text: spokenText(answer.spoken), recording: answer.recording };
    },

    /** What the student can do when nothing of the answer was understood; an iPhone's recording can be judged. */
    whenUnheard: () =>
      device.system === 'ios' || spokenText(answer.spoken) ? undefined : answer.advice,

    release() {
      stop();
      if (owner === self) fallSilent();
    },
  };
}
