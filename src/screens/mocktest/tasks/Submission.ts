import { useEffectEvent, useState } from 'react';

import { whileBusy } from '@/common/facades';
import { watchStudent } from '@/common/runtime';
import { requireOnline } from '@/common/utility/device';

import type { AnswerMessage, Jump, MockTaskProps } from '../mockTask';

type Host = Pick<MockTaskProps, 'onSend' | 'onPressNextSkip'>;

/** The way of an answer to the server and on to what comes next: once, however often it is asked for. */
export class Submission {
  isUnderWay = false;
  /** Where the test goes on because time is up: kept until an answer has taken it along. */
  private jump?: Jump;

  constructor(private readonly host: Host) {}

  /** Offline nothing goes; whatever the server says, the test goes on. */
  async send(complete: () => Promise<AnswerMessage>, jump = this.jump): Promise<void> {
    this.jump = jump;
    if (this.isUnderWay) return;
    this.isUnderWay = true;
    const hasLeft = watchStudent();
    let hasGoneOn = false;
    try {
      if (!(await requireOnline())) return;
      await whileBusy(this.host.onSend(complete()));
      hasGoneOn = hasLeft() || (await this.host.onPressNextSkip(this.jump));
    } finally {
      this.isUnderWay = hasGoneOn;
    }
  }
}

/** It always reaches the host as it is at that moment. */
export function useSubmission({ onSend, onPressNextSkip }: Host): Submission {
  const bring = useEffectEvent(onSend);
  const goOn = useEffectEvent(onPressNextSkip);
  const [submission] = useState(
    () =>
      new Submission({
        onSend: (answer) => bring(answer),
        onPressNextSkip: (jump) => goOn(jump),
      }),
  );
  return submission;
}
