// A clock that jumps from one timer to the next, and lets every promise settle in between.
import { setImmediate as promisesSettled } from "node:timers/promises";

interface Timer {
  at: number;
  run: (() => void) | undefined;
}

export class VirtualTime {
  /** The latest first, so that the next one is popped. */
  private readonly timers: Timer[] = [];

  constructor(public now: number) {}

  after(ms: number, run: () => void): () => void {
    const timer: Timer = { at: this.now + Math.round(ms), run };
    const place = this.timers.findLastIndex(({ at }) => at > timer.at) + 1;
    this.timers.splice(place, 0, timer);
    return () => {
      timer.run = undefined;
    };
  }

  async pass(ms: number): Promise<void> {
    const end = this.now + ms;
    await promisesSettled();
    for (let next = this.timers.at(-1); next && next.at <= end; next = this.timers.at(-1)) {
      this.timers.pop();
      if (!next.run) continue;
      this.now = next.at;
      next.run();
      await promisesSettled();
    }
    this.now = end;
  }
}
