import { getNetworkStatus } from '@/common/utility/device';
import { downloadAudioFile } from '@/common/utility/files';

/** Brings the recordings of a test to the phone before they are needed. */
export class Recordings {
  private readonly lost = new Set<string>();

  /**
   * One after another; stops at the first that fails. One that fails again, while others come, is broken: no
   * student has to wait for it. `onFetched` hears how many percent are there.
   */
  async fetch(
    addresses: readonly string[],
    onFetched: (percentage: number) => void,
    isLate: () => boolean,
  ): Promise<boolean> {
    let broken = 0;
    for (const [place, address] of addresses.entries()) {
      if (!(await downloadAudioFile(address))) {
        const isBroken = this.lost.has(address) && (await getNetworkStatus());
        this.lost.add(address);
        if (!isBroken) return false;
        broken += 1;
      }
      if (isLate()) return false;
      onFetched(Math.round(((place + 1) / addresses.length) * 100));
    }
    return broken < addresses.length;
  }
}
