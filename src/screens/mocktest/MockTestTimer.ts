import { useEffect } from 'react';

import { runtime } from '@/common/runtime';

type QuestionTimer = { onStartTimer(isRunning: boolean): void };

let timer: QuestionTimer | null = null;

/** Reaches the clock of whoever shows the task: started when a task opens, halted when its answer is sent. */
export const MockTestTimer = {
  setTimerRef: (handle: QuestionTimer | null) => void (timer = handle),
  onStartTimer: (isRunning: boolean) => timer?.onStartTimer(isRunning),
};

const now = () => Math.floor(Date.now() / 1000);

/** Measures each task from its opening to the first try to send its answer, and draws nothing. */
export function MockTestIndividulaQuetionTimer() {
  useEffect(() => {
    let start: number | undefined;
    MockTestTimer.setTimerRef({
      onStartTimer(isRunning) {
        if (!isRunning && start !== undefined)
          runtime.totalTimeTakenForSingleQuestion = now() - start;
        start = isRunning ? now() : undefined;
      },
    });
    return () => MockTestTimer.setTimerRef(null);
  }, []);
  return null;
}
