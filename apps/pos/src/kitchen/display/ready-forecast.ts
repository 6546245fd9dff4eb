// When each order will be ready. The simulation's answers only shift with the clock, so it runs when the
// work has changed and never because a second has passed. It runs a moment late: a bump is drawn first.
import { type Accessor, createMemo, createReaction, createSignal, untrack } from "solid-js";
import { isForgottenTicket, type KitchenLoad, type KitchenModel, kitchenLoad, ownEntry } from "#core";
import { agentStore, openTickets } from "#frame/agent/agent-store.ts";
import { now } from "#ui/clock.ts";
import { createTimer } from "#ui/timer.ts";

const afterChangeMs = 250;

/** Gives nothing for an order that has no work left. */
export function createReadyForecast(
  model: Accessor<KitchenModel | undefined>,
): (orderId: string) => number | undefined {
  const [forecast, setForecast] = createSignal<{ madeAt: number; load: KitchenLoad | null }>();
  const forgotten = createMemo(() => {
    const time = now();
    return openTickets().filter((ticket) => isForgottenTicket(ticket, time)).length;
  });
  const timer = createTimer();
  const untilChange = createReaction(() => timer.after(afterChangeMs, simulate));

  function simulate(): void {
    untilChange(() => {
      // The two ways in which time alone changes the work: a new daypart, and a ticket that is given up.
      model();
      forgotten();
      const { state, catalog } = agentStore;
      const madeAt = untrack(now);
      setForecast({ madeAt, load: state && catalog && kitchenLoad(state, catalog, madeAt) });
    });
  }
  simulate();

  return (orderId) => {
    const made = forecast();
    const order = ownEntry(made?.load?.orders, orderId);
    return made && order && order.ready_at - made.madeAt + now();
  };
}
