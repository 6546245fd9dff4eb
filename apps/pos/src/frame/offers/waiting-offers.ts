// Delivery platforms' orders that wait for a yes or no, and the chime that calls somebody to them.
import type { AggregatorOffer } from "#core";
import { beep } from "#ui/audio.ts";
import { onNewIds } from "#ui/new-ids.ts";
import { createTimer } from "#ui/timer.ts";
import { agentStore } from "../agent/agent-store.ts";

const reminderMs = 15_000;

/** Oldest first. Without the internet none can be answered, and they would only keep the till from selling. */
export function waitingOffers(): readonly AggregatorOffer[] {
  return (agentStore.status?.cloud === "down" ? undefined : agentStore.status?.offers) ?? [];
}

/** For as long as the calling component lives. */
export function chimeForOffers(): void {
  onNewIds(() => waitingOffers().map(({ key }) => key), beep, { includeFirst: true });
  createTimer().every(reminderMs, () => waitingOffers().length > 0 && beep());
}
