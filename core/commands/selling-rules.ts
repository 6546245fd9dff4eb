// What the commands that put goods on an order share: who may sell.
import { onClockEntry } from "../attendance/staff-clock.ts";
import { CommandError } from "./command-error.ts";
import type { CommandEnv } from "./context.ts";

export function requireClockedIn({ state, catalog, context }: CommandEnv): void {
  if (!catalog.hq?.labour?.require_clock_in) return;
  const entry = onClockEntry(state.attendance, context.staff);
  if (!entry) {
    throw new CommandError("Clock in first: this store needs staff clocked in to sell (More → Clock in).");
  }
  if (entry.on_break) throw new CommandError(`${entry.name} is on a break. End the break to sell.`);
}
