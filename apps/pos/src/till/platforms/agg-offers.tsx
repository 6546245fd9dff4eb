// Delivery platforms' orders that wait for a yes or no: a chime, and the oldest of them over everything else.
import { agentStore } from "#frame/agent/agent-store.ts";
import { beep } from "#ui/audio.ts";
import { Keyed } from "#ui/keyed.tsx";
import { lazyView } from "#ui/lazy.tsx";
import { onNewIds } from "#ui/new-ids.ts";
import { createTimer } from "#ui/timer.ts";

const AggOfferSheet = lazyView(async () => (await import("./agg-offer-sheet.tsx")).AggOfferSheet);

const reminderMs = 15_000;

export function AggOffers() {
  // Without the internet none can be answered, and the sheet would only keep the till from selling.
  const offers = () => (agentStore.status?.cloud === "down" ? undefined : agentStore.status?.offers) ?? [];
  onNewIds(() => offers().map(({ key }) => key), beep, { includeFirst: true });
  createTimer().every(reminderMs, () => offers().length > 0 && beep());

  return (
    <Keyed each={offers().slice(0, 1)}>
      {(offer) => <AggOfferSheet offer={offer()} count={offers().length} />}
    </Keyed>
  );
}
