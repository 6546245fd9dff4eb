// A screen without pixels for the benchmarks: a row for each order of the day and each open ticket.
import { createComputed, createRoot, mapArray } from "solid-js";
import { Projector, quotePromiseTime, type TillState } from "#core";
import { TestLog, testCatalog, testDay, testItem, testOpening } from "#core/testing";
import { createMirror } from "#frame/agent/mirror.ts";

/**
 * Today has the same 50 orders whether 100 or 10,000 are held; the larger number only adds past
 * days, 199 of them.
 */
const ordersADay = 50;
const timedCatalog = testCatalog({
  kitchen: { stations: [{ code: "kitchen", kind: "parallel", slots: 2, seconds: 60 }] },
});

function stateOf(orderCount: number): TillState {
  const log = new TestLog();
  // Counts down so that the oldest order is logged first: of 10,000, order-9999 falls on past-199,
  // order-50 on past-1, and order-49 to order-0 on testDay.
  for (let n = orderCount - 1; n >= 0; n--) {
    const order_id = `order-${n}`;
    const line_id = `line-${n}`;
    const stamp = { business_day: n < ordersADay ? testDay : `past-${Math.floor(n / ordersADay)}` };
    log.add("OrderOpened", testOpening(order_id), stamp);
    log.add("LineAdded", { order_id, line_id, qty: 1, item: testItem(5000) }, stamp);
    log.add("OrderSent", { order_id, line_ids: [line_id] }, stamp);
  }
  const projector = new Projector(testCatalog({ stations: [] }));
  for (const event of log.events) projector.apply(event);
  const state = projector.state();
  // Past tickets are marked as bumped here without events for it, which leaves only today's open.
  const tickets = state.tickets.map((ticket) => ({
    ...ticket,
    bumped: state.orders[ticket.order_id]?.business_day !== testDay,
  }));
  return { ...state, tickets };
}

/**
 * The copy shares no object with its source, so a later change to the source reaches the mirror
 * only through a message.
 */
const overTheWire = <T>(message: T): T => JSON.parse(JSON.stringify(message));

/** Takes in an agent's `hello`, as a screen that has just been switched on. */
export function greetScreen(state: string): unknown {
  const mirror = createMirror();
  mirror.replaceState(JSON.parse(state));
  return mirror;
}

/**
 * Plays the agent with `state` and the screen with `mirror`. The returned functions do not use
 * `this`, so they can be handed over bare as work to time.
 */
export function screenHolding(orderCount: number) {
  const state = overTheWire(stateOf(orderCount));
  // Both are references into `state`, so what change() does to them is also in the whole state
  // that receiveState sends.
  const order = state.orders["order-0"];
  const ticket = state.tickets.find(({ order_id }) => order_id === "order-0");
  if (!order || !ticket) throw new Error("The log made no order with a ticket");

  const mirror = createMirror();
  mirror.replaceState(overTheWire(state));
  let redraws = 0;
  let revision = 0;
  createRoot(() => {
    for (const list of [() => mirror.ordersOfDay(testDay), mirror.openTickets]) {
      // mapArray calls its function only for items that it did not hold before, compared by
      // identity. A new object for one order and one for its ticket make 2; rows that keep their
      // object add nothing.
      createComputed(mapArray<unknown, number>(list, () => redraws++));
    }
  });

  const change = () => {
    // Every message must differ from the last, or the mirror would have nothing to update.
    order.total++;
    ticket.created_at++;
  };
  return {
    receivePatch() {
      change();
      const changes = { orders: { [order.id]: order }, tickets: { [ticket.ticket_id]: ticket } };
      // `base` is read before `++revision` runs, so the first patch goes from 0 to 1 and the
      // second from 1 to 2.
      mirror.applyPatch(overTheWire({ base: revision, rev: ++revision, ...changes }));
    },
    receiveState() {
      change();
      mirror.replaceState(overTheWire(state));
    },
    quote() {
      const sample = { state: mirror.state() ?? state, lines: [{ item: testItem(5000) }] };
      return quotePromiseTime(timedCatalog, ticket.created_at, 20, sample).minutes;
    },
    redrawsOf(receive: () => void) {
      // Drops the rows counted when the lists were first drawn and by earlier messages. `receive`
      // must do its work synchronously to be counted.
      redraws = 0;
      receive();
      return redraws;
    },
  };
}
