// What the stories of the generated restaurant share: one day's clock, its log and seeded dice.
import type { StoreEvent } from "../events/envelope.ts";
import type { EventType } from "../events/event-schemas.ts";
import type { Payload } from "../events/payloads.ts";

export const tills = ["till-1", "till-2", "till-3"];

export interface Scene {
  dice: Dice;
  troubled: boolean;
  day: string;
  now: number;
  /** The table of each order that is seated. */
  tables: Map<string, string>;
  newId(): string;
  record<T extends EventType>(device: string, type: T, data: Payload<T>): StoreEvent;
}

export class Dice {
  constructor(private state: number) {}

  /** Spread out: neighbouring seeds would begin with the same throws. */
  static ofSeed(seed: number): Dice {
    return new Dice(Math.imul(seed, 0x9e3779b1));
  }

  /** A whole number from 0 up to, but without, `limit`. */
  below(limit: number): number {
    this.state = (Math.imul(this.state, 1664525) + 1013904223) >>> 0;
    return Math.floor((this.state / 2 ** 32) * limit);
  }

  /** From 0 up to 1, like `Math.random`. */
  readonly fraction = (): number => this.below(2 ** 32) / 2 ** 32;

  /** Both included. */
  between(low: number, high: number): number {
    return low + this.below(high - low + 1);
  }

  pickIfAny<T>(choices: readonly T[]): T | undefined {
    return choices[this.below(choices.length)];
  }

  chance(probability: number): boolean {
    return this.below(1000) < probability * 1000;
  }

  pick<T>(choices: readonly T[]): T {
    const choice = choices[this.below(choices.length)];
    if (choice === undefined) throw new Error("Nothing to pick from");
    return choice;
  }

  shuffled<T>(items: readonly T[]): T[] {
    return items
      .map((item) => ({ item, rank: this.below(2 ** 32) }))
      .sort((a, b) => a.rank - b.rank)
      .map(({ item }) => item);
  }
}
