// Every channel's order, and what can become of it: the kitchen, the lists, the drawer, the flash, the customer's
// history and their money must tell the same story, on whichever till they are read.
import { expect, test } from "vitest";
import {
  type CommandArgs,
  type CommandName,
  dayFlash,
  dotted,
  isForLaterDay,
  ordersFromEvents,
  paidOnlineForVoided,
  refundableAmount,
  type StoreEvent,
} from "#core";
import { type TestTill, testDay, till } from "#core/testing";
import { dispatchStep } from "./dispatch.ts";
import { orderLists } from "./order-lists.ts";

/**
 * Laid over `order` by source, so a key here replaces the shared one: the kiosk's `customer:
 * undefined` takes the customer away, while the web's fee of 1500 raises the 9000 for the food to
 * 10500.
 */
const channels: Record<string, CommandArgs> = {
  ubereats: { via: "direct" },
  web: { delivery_fee: 1500 },
  app: { payment_flow: "pay_last" },
  qr: { table: "7" },
  kiosk: { customer: undefined },
  catering: { deposit: { amount: 5000 } },
};

const order: CommandArgs = {
  ref: "R1",
  customer: { phone: "0821234567", address: "1 Oak Rd" },
  lines: [{ sku: "BURGER" }, { sku: "CHIPS", size: "M" }],
};

/**
 * Two tills that hear of each other's events at once. Whatever either one records is applied to
 * both projectors and added to one log, in the order of recording.
 */
function twoTills() {
  const tills = ["till-1", "till-2"].map((device) => till({}, { dayOpen: false, device }));
  const log: StoreEvent[] = [];
  for (const own of tills) {
    // Bound before `record` is replaced below; the wrapper would otherwise call itself without
    // end.
    const record = own.record.bind(own);
    own.record = (drafts) => {
      const events = record(drafts);
      log.push(...events);
      for (const each of tills) {
        for (const event of events) each.agent.projector.apply(event);
        // The clocks move together, since whether a ticket is for another day is judged by each
        // till's own `now`.
        each.now = own.now;
      }
      return events;
    };
  }
  const [first, second] = tills;
  if (!first || !second) throw new Error("There are two tills");
  // Opened only after the wrapping, so that the day and the shift reach the second till and the
  // log too. The float of 0 leaves nothing in the drawer but the cash that the steps move.
  first.run("openDay", { business_day: testDay });
  first.run("openShift", { float: 0 });
  return { first, second, log };
}

/**
 * Sums up in one line what a till shows of the order, so that two tills, or a till and an
 * expectation, can be compared as text. Parts that are false drop out, which is why a drawer of 0
 * or an empty history isn't mentioned.
 */
function standing(t: TestTill, log: readonly StoreEvent[], id: string): string {
  const { state, now } = t;
  const one = t.order(id);
  // Not filtered by order: that works because each pair of tills only ever gets one. A ticket
  // whose lines are all voided leaves the kitchen nothing to make.
  const tickets = state.tickets.filter(({ bumped, lines }) => !bumped && lines.some((line) => !line.voided));
  const kitchen = tickets.map((ticket) => {
    if (ticket.ext_status === "cancelled") return "don't make";
    return isForLaterDay(ticket.promised_at, now, "Africa/Johannesburg") ? "another day" : "make";
  });
  // Keeps the names of the lists that the order is on, such as "open delivery"; entries that
  // aren't arrays are passed over.
  const lists = Object.entries(orderLists(testDay, [one])).flatMap(([name, list]) =>
    Array.isArray(list) && list.length > 0 ? name : [],
  );
  const flash = dayFlash(state, t.agent.catalog, testDay);
  const drawer = state.cash?.open[0]?.expected ?? 0;
  // The flash and the drawer reach the cash figure separately, so they must agree after any steps,
  // also below zero: a cash refund of 2000 on an order paid online gives -2000 in both.
  expect(flash.tenders.cash ?? 0).toBe(drawer);
  // Built from the shared log by the customer's phone, not read from the till's state.
  const visits = ordersFromEvents(log, ({ phone }) => phone === "0821234567");
  const online = paidOnlineForVoided(one);
  return dotted(
    kitchen[0] ?? "nothing to make",
    lists.join(" "),
    lists.includes("delivery") && dispatchStep(one),
    `net ${flash.net}`,
    drawer !== 0 && `drawer ${drawer}`,
    visits.length > 0 && `history ${visits[0]?.total}`,
    one.due > 0 && one.status !== "voided" && `due ${one.due}`,
    refundableAmount(one) > 0 && `refundable ${refundableAmount(one)}`,
    online > 0 && `owed online ${online}`,
  );
}

type Step = [CommandName, CommandArgs];
/**
 * Spread into voids and refunds alike. With `method` set to cash, a refund comes out of the drawer
 * even where the guest paid online.
 */
const approved = { approved_by: "Max", reason: "Sold out", method: "cash" };
const outOfStock: Step = ["voidLine", approved];
const driverLeft: Step = ["setDeliveryStatus", { status: "out", driver: "d1" }];
const cancelled: Step = ["setAggregatorStatus", { status: "cancelled", reason: "No courier" }];
/**
 * Without an amount, all that can be refunded is given back: 10500 for the web order.
 */
const refunded = (amount?: number): Step => ["refundPayment", { ...approved, amount }];

// Each row has its name, the steps after the order's arrival, and the expected standing per
// channel; channels that a row leaves out aren't run. For the web order with the burger out of
// stock, 10500 less 6500 gives net 4000, and the 6500 is owed online. The repeated cancellation
// shows that a second one changes nothing.
test.each<[string, Step[], Partial<Record<keyof typeof channels, string>>]>([
  [
    "arrived",
    [],
    {
      ubereats: "make · open · net 9000 · history 9000 · refundable 9000",
      web: "make · open delivery · ready · net 10500 · history 10500 · refundable 10500",
      qr: "make · open · net 9000 · due 9000",
      kiosk: "nothing to make · open · net 9000 · due 9000",
      catering: "make · open delivery · unpaid · net 9000 · history 9000 · due 4000 · refundable 5000",
    },
  ],
  [
    "cancelled by its channel",
    [cancelled, cancelled],
    {
      ubereats: "don't make · cancelled · net 0",
      web: "don't make · cancelled · net 0",
      qr: "don't make · cancelled · net 0",
      kiosk: "nothing to make · cancelled · net 0",
      catering: "don't make · cancelled · net 0",
    },
  ],
  [
    "an item out of stock",
    [outOfStock],
    {
      ubereats: "make · open · net 2500 · history 2500 · refundable 2500 · owed online 6500",
      web: "make · open delivery · ready · net 4000 · history 4000 · refundable 4000 · owed online 6500",
      qr: "make · open · net 2500 · due 2500",
    },
  ],
  [
    "given back in part, then cancelled",
    [refunded(2000), cancelled],
    {
      ubereats: "don't make · flagged cancelled · net -2000 · drawer -2000",
      web: "don't make · flagged cancelled · net -2000 · drawer -2000",
      catering: "don't make · flagged cancelled · net -2000 · drawer -2000",
    },
  ],
  [
    "paid the rest in cash, then cancelled",
    [["addPayment", { method: "cash" }], cancelled],
    {
      qr: "don't make · flagged cancelled · net 0 · drawer 9000 · refundable 9000",
      kiosk: "nothing to make · flagged cancelled · net 0 · drawer 9000 · refundable 9000",
      catering: "don't make · flagged cancelled · net 0 · drawer 4000 · refundable 4000",
    },
  ],
  [
    "paid at the door, and cancelled meanwhile",
    [driverLeft, cancelled, ["addPayment", { method: "cash" }]],
    {
      app: "don't make · flagged cancelled · net 0 · drawer 9000 · refundable 9000",
      catering: "don't make · flagged cancelled · net 0 · drawer 4000 · refundable 4000",
    },
  ],
  [
    "paid at the door, and voided meanwhile",
    [driverLeft, ["voidOrder", approved], ["addPayment", { method: "cash" }]],
    { app: "nothing to make · flagged cancelled · net 0 · drawer 9000 · refundable 9000" },
  ],
  ["voided before a driver had it", [["voidOrder", approved]], { app: "nothing to make · net 0" }],
  [
    "given back at the till, then voided",
    [refunded(), ["voidOrder", approved]],
    { web: "nothing to make · net 0 · drawer -10500" },
  ],
  [
    "given back in part, then voided",
    [refunded(2000), ["voidOrder", approved]],
    { web: "nothing to make · net 0 · drawer -2000" },
  ],
  [
    "given back in full",
    [["closeOrder", {}], refunded()],
    {
      ubereats: "make · closed · net 0 · drawer -9000 · history 9000 · due 9000",
      web: "make · delivery closed · refunded · net 0 · drawer -10500 · history 10500 · due 10500",
    },
  ],
])("%s", (_, steps, expected) => {
  // Fresh tills for every channel, so no money or ticket carries over from one to the next.
  const found = Object.keys(expected).map((source) => {
    const { first, second, log } = twoTills();
    const intent = { ...order, source, ...channels[source] };
    const [opened] = first.run("ingestAggregatorOrder", intent);
    // The second till has already heard of the order through the shared events, so the same intent
    // must record nothing there.
    expect(second.run("ingestAggregatorOrder", intent)).toEqual([]);
    const order_id = opened?.type === "OrderOpened" ? opened.data.order_id : "";
    // Every step gets both ids, whether or not its command needs the line; its own arguments come
    // last and would win.
    for (const [name, args] of steps) first.run(name, { order_id, line_id: `${order_id}-L1`, ...args });
    expect(standing(second, log, order_id)).toBe(standing(first, log, order_id));
    return [source, standing(first, log, order_id)];
  });
  expect(Object.fromEntries(found)).toEqual(expected);
});
