import { everySecond } from './ticker';

type Heard = (secondsLeft: number) => void;

/** Counts down in whole seconds, without drawing anything. Started from 0, it never ends. */
export class Countdown {
  private halt?: () => void;
  private readonly clocks = new Set<() => void>();

  constructor(
    public left: number,
    private readonly onTimes: Heard,
    private readonly onEnd: Heard,
  ) {}

  setLeft(seconds: number) {
    this.left = seconds;
    this.clocks.forEach((redraw) => redraw());
  }

  start(from: number) {
    this.reset(from);
    this.resume();
  }

  resume() {
    this.halt ??= everySecond(() => this.step());
  }

  /** Halts where it stands and tells nobody. */
  clear() {
    this.halt?.();
    this.halt = undefined;
  }

  stop(from: number) {
    const { left } = this;
    this.reset(from);
    this.onEnd(left);
  }

  /** For clocks that show it. */
  subscribe = (redraw: () => void) => {
    this.clocks.add(redraw);
    return () => void this.clocks.delete(redraw);
  };

  private reset(from: number) {
    this.clear();
    if (from !== 0) this.setLeft(from);
  }

  private step() {
    if (this.left < 0) return;
    this.setLeft(this.left - 1);
    this.onTimes(this.left);
    if (this.left !== 0) return;
    this.clear();
    this.onEnd(0);
  }
}
