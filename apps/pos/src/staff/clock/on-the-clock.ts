// Who is on the clock now, the earliest first.
import type { ClockEntry } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";

export function onTheClock(): readonly ClockEntry[] {
  return agentStore.state?.attendance?.on ?? [];
}

export function clockEntryOf(staffId: string | undefined): ClockEntry | undefined {
  return onTheClock().find(({ staff }) => staff === staffId);
}
