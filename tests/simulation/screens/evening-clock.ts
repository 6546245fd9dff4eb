// One time for the whole restaurant. It stands still while somebody looks, and moves on for all at once.
import type { BrowserContext } from "playwright-core";

export class EveningClock {
  private readonly devices: BrowserContext[] = [];

  constructor(private time: number) {}

  readonly now = (): number => this.time;

  /** Before the device opens its first page. */
  async rule(device: BrowserContext): Promise<void> {
    await device.clock.install({ time: this.time - 1 });
    await device.clock.pauseAt(this.time);
    this.devices.push(device);
  }

  async pass(ms: number): Promise<void> {
    this.time += ms;
    await Promise.all(this.devices.map((device) => device.clock.runFor(ms)));
  }
}
