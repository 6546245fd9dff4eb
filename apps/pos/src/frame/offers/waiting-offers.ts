// Delivery platforms' orders that wait for a yes or no, and the chime that calls somebody to them.
import type { AgentStatus, AggregatorOffer } from "#core";
import { beep } from "#ui/audio.ts";
import { onNewIds } from "#ui/new-ids.ts";
import { createTimer } from "#ui/timer.ts";
import { agentStore, realAgent } from "../agent/agent-store.ts";

const reminderMs = 15_000;

/** Oldest first. Without the internet none can be answered, and they would only keep the till from selling. */
export const waitingOffers = () => offersOf(agentStore.status);

function offersOf(status: AgentStatus | null): readonly AggregatorOffer[] {
  return (status?.cloud === "down" ? undefined : status?.offers) ?? [];
}

/** For as long as the calling component lives. The guests are real, also while somebody practises. */
export function chimeForOffers(): void {
  const offers = () => offersOf(realAgent.status);
  onNewIds(() => offers().map(({ key }) => key), beep, { includeFirst: true });
  createTimer().every(reminderMs, () => offers().length > 0 && beep());
}
