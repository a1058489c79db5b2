import { useEffect, useRef, useState } from 'react';

import { everySecond } from '@/common/ticker';

import { useSectionColor } from '../taskType';
import { QuestionTimer, type QuestionTimerHandle } from './QuestionTimer';

/** The clock of an answer: it counts up or, with a limit in seconds, down to 0, where it ends. */
export function useAnswerClock(limit = 0, onEnd = () => {}) {
  const timer = useRef<QuestionTimerHandle>(null);
  const [isOver, setOver] = useState(false);
  const halt = useRef<() => void>(undefined);
  function stop() {
    halt.current?.();
    halt.current = undefined;
  }
  useEffect(() => () => halt.current?.(), []);
  const shown = () => timer.current?.getTimerSeconds() ?? limit;

  return {
    timer,
    limit,
    /** The student has used all the time there was. */
    isOver,
    stop,
    start() {
      const isRunning = halt.current !== undefined;
      if (isRunning || (limit && shown() === 0)) return;
      halt.current = everySecond(() => timer.current?.updateTimerSeconds(limit ? -1 : 1));
    },
    reset() {
      stop();
      setOver(false);
      timer.current?.resetTimerSeconds();
    },
    end() {
      stop();
      setOver(true);
      onEnd();
    },
    /** The seconds that the answer has taken so far. */
    taken: () => (limit ? limit - shown() : shown()),
  };
}

type Props = {
  clock: ReturnType<typeof useAnswerClock>;
  /** In place of "Time:". */
  text?: string;
};

/** Shows an answer's clock in the colour of its section. */
export function AnswerClock({ clock, text }: Props) {
  const color = useSectionColor();
  return (
    <QuestionTimer
      ref={clock.timer}
      initialTime={clock.limit}
      questionTimerOver={clock.end}
      color={color}
      text={text}
    />
  );
}
