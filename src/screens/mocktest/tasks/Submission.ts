import { useEffectEvent, useState } from 'react';

import { whileBusy } from '@/common/facades';
import { requireOnline } from '@/common/utility/device';

import { deliver } from '../deliver';
import type { AnswerMessage, Jump, MockTaskProps } from '../mockTask';

type Host = Pick<MockTaskProps, 'onPressNextSkip' | 'onUnsent' | 'onRefused'>;

/** The way of an answer to the server and on to what comes next: once, however often it is asked for. */
export class Submission {
  private isUnderWay = false;
  /** Where the test goes on because time is up: kept until an answer has taken it along. */
  private jump?: Jump;

  constructor(private readonly host: Host) {}

  /** Offline nothing goes; whatever the server says, the test goes on. */
  async send(complete: () => Promise<AnswerMessage>, jump = this.jump): Promise<void> {
    this.jump = jump;
    if (this.isUnderWay) return;
    this.isUnderWay = true;
    let hasGoneOn = false;
    try {
      if (!(await requireOnline())) return;
      await whileBusy(this.deliver(complete));
      hasGoneOn = await this.host.onPressNextSkip(this.jump);
    } finally {
      this.isUnderWay = hasGoneOn;
    }
  }

  private async deliver(complete: () => Promise<AnswerMessage>) {
    const message = await complete();
    const outcome = await deliver(message);
    if (outcome === 'lost') this.host.onUnsent(message);
    else if (outcome === 'refused') this.host.onRefused?.();
  }
}

/** It always reaches the host as it is at that moment. */
export function useSubmission({ onPressNextSkip, onUnsent, onRefused }: Host): Submission {
  const goOn = useEffectEvent(onPressNextSkip);
  const keep = useEffectEvent(onUnsent);
  const refuse = useEffectEvent(() => onRefused?.());
  const [submission] = useState(
    () =>
      new Submission({
        onPressNextSkip: (jump) => goOn(jump),
        onUnsent: (message) => keep(message),
        onRefused: () => refuse(),
      }),
  );
  return submission;
}
