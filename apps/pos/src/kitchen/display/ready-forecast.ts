// When each order will be ready. The simulation's answers only shift with the clock, so it runs when the
// work has changed and never because a second has passed. It runs a moment late: a bump is drawn first.
import { type Accessor, createEffect, createMemo, createSignal, on } from "solid-js";
import { isWorkNow, type KitchenModel, kitchenLoad, ownEntry, type SentAt } from "#core";
import { agentStore, openTickets } from "#frame/agent/agent-store.ts";
import { now, thisMinute } from "#ui/clock.ts";
import { createTimer } from "#ui/timer.ts";

const afterChangeMs = 250;

function simulate(sentAt: SentAt) {
  const { state, catalog } = agentStore;
  const madeAt = now();
  return { madeAt, load: state && catalog && kitchenLoad(state, catalog, madeAt, sentAt) };
}

/** As it looks at that `time`. Gives nothing for an order that has no work left. */
export function createReadyForecast(
  model: Accessor<KitchenModel | undefined>,
  sentAt: SentAt,
): (orderId: string, time: number) => number | undefined {
  const [forecast, setForecast] = createSignal(simulate(sentAt));
  const workNow = createMemo(() => {
    const time = thisMinute();
    return openTickets().filter((ticket) => isWorkNow(ticket, time)).length;
  });
  const timer = createTimer();
  const renew = () => timer.after(afterChangeMs, () => setForecast(simulate(sentAt)));
  // Time alone changes the work too: by a new daypart's model, and by a ticket that is given up or whose time comes.
  createEffect(on([openTickets, model, workNow], renew, { defer: true }));

  return (orderId, time) => {
    const { madeAt, load } = forecast();
    const order = ownEntry(load?.orders, orderId);
    return order && order.ready_at - madeAt + time;
  };
}
