// Who is on the clock now, the earliest first.
import type { ClockEntry } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { hhmm, now } from "#ui/clock.ts";
import { durationSince } from "./durations.ts";

export function onTheClock(): readonly ClockEntry[] {
  return agentStore.state?.attendance?.on ?? [];
}

export function clockEntryOf(staffId: string | undefined): ClockEntry | undefined {
  return onTheClock().find(({ staff }) => staff === staffId);
}

/** For the texts that say since when somebody is on the clock. */
export function sinceFields({ since }: ClockEntry) {
  return { hhmm: hhmm(since), sinceText: durationSince(since, now()) };
}
