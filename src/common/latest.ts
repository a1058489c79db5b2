import { useEffect, useState } from 'react';

/** Tells answers that come too late: for another question, filter or page than the student now looks at. */
export class Latest {
  private begun = 0;

  /** What began before is late from now on. The result tells whether this has become late, too. */
  readonly begin = (): (() => boolean) => {
    this.begun += 1;
    const own = this.begun;
    return () => own !== this.begun;
  };
}

/**
 * `const isLate = begin(); const answer = await ask(...); if (isLate()) return;` All is late once the
 * component has gone.
 */
export function useLatest(): Latest['begin'] {
  const [latest] = useState(() => new Latest());
  useEffect(() => () => void latest.begin(), [latest]);
  return latest.begin;
}
