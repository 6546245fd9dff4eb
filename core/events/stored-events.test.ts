// A log that was ever stored must be read for ever: see the head of stored-events.ts.
import { expect, test } from "vitest";
import { flashAndTotals } from "../day-end/day-flash.ts";
import { testCatalog } from "../testing/catalog.ts";
import { foldEvents } from "../testing/events.ts";
import type { EventEnvelope } from "./envelope.ts";
import { bareEvents, fullEvents } from "./stored-events.ts";
import { eventTypes, validateEvent } from "./validate-event.ts";

/** What a log adds up to. A field that is no longer read changes one of the sums. */
function sumsOf(events: readonly EventEnvelope[]) {
  const catalog = testCatalog();
  const state = foldEvents(events, catalog).state();
  // The sums by item are dropped here, and the remaining totals are compared whole, so a total
  // that is added or lost shows up as well.
  const { items: _items, ...money } = flashAndTotals(state, catalog, "2026-03-02").totals;
  // A log without cash events may leave no cash state, hence the empty lists. Open drawers are
  // listed before closed ones.
  const { open = [], closed = [] } = state.cash ?? {};
  // Rows that come to nothing are left out, but negative ones stay: stock that was used without
  // being received must remain visible.
  const held = state.stock?.rows.filter(({ on_hand }) => on_hand !== 0);
  // Short texts keep the expected values readable. A stock row with locations shows the amount at
  // each, joined by "and"; one without them shows its total.
  return {
    quarantined: state.quarantined,
    money,
    reopened: Object.values(state.day_z ?? {}).map(({ z, base }) => `Z${z} after ${base?.net}`),
    drawers: [...open, ...closed].map(({ expected, card }) => `${expected}, by card ${card}`),
    accounts: state.account_postings?.map(({ kind, amount }) => `${kind} ${amount}`),
    tickets: state.tickets.map(({ station, lines }) => `${station} ${lines.length}`),
    stock: held?.map(
      ({ code, on_hand, value, locs }) =>
        `${code} ${locs?.map((at) => at.on_hand).join(" and ") ?? on_hand} worth ${value}`,
    ),
  };
}

test("every event type is stored in its shortest form, and every stored event is still valid", () => {
  // Compared as sets, so a type without a bare event fails the test, and so does a bare event of
  // an unknown type. The validator alone would miss the latter, since it answers null for types it
  // does not know.
  expect(new Set(bareEvents.map(({ type }) => type))).toEqual(eventTypes);
  const verdicts = [...bareEvents, ...fullEvents].map(({ type, data }) => validateEvent(type, data));
  // Comparing the faults themselves makes a failure print which event type and field was refused.
  expect(verdicts.filter((fault) => fault !== null)).toEqual([]);
});

test("stored events add up to what they always did", () => {
  // Net is gross less refunds: 24700 - 2000 = 22700. The empty quarantine matters as much as the
  // sums, for an event set aside there would be missing from them.
  expect(sumsOf(bareEvents)).toEqual({
    quarantined: [],
    money: {
      orders: 2,
      gross: 24700,
      net: 22700,
      vat: 2961,
      refunds: 2000,
      tips: 1500,
      service_charge: 1700,
      tenders: { cash: 8000, card: 13700, aggregator: 6000 },
      voids: { count: 1, value: 15000 },
      discounts: { count: 1, value: 1000 },
      overrides: { count: 1, value: 1000 },
      corrections: 1,
      voided_orders: 1,
      gift_vouchers: { count: 1, value: 5000 },
    },
    reopened: [],
    drawers: ["55000, by card 15200"],
    accounts: ["charge 7000"],
    tickets: ["grill 1", "bar 1"],
    stock: [
      "DOUGH 3900 worth 3900",
      "CHEESE 3500 and 300 worth 38000",
      "HAM 500 worth 6000",
      "PATTY 4 worth 5400",
      "CAN 43 worth 34400",
    ],
  });
  // Worth belongs to a row as a whole, not to its locations: CHEESE has 1480 + 5700 = 7180, and
  // 78980 is 11 for each. Rows whose total is below zero, such as HAM, are worth 0.
  expect(sumsOf(fullEvents)).toEqual({
    quarantined: [],
    money: {
      orders: 2,
      gross: 35660,
      net: 34160,
      vat: 4057,
      refunds: 1500,
      tips: 2000,
      service_charge: 3060,
      tenders: { cash: 9000, card: 11000, qr: 5000, voucher: 4000, account: 5500 },
      voids: { count: 1, value: 9000 },
      discounts: { count: 1, value: 2400 },
      overrides: { count: 1, value: 900 },
      corrections: 1,
      voided_orders: 2,
      gift_vouchers: { count: 1, value: 5000 },
    },
    reopened: ["Z2 after 2000", "Z2 after 39000"],
    drawers: ["20000, by card 0", "57500, by card 3700"],
    accounts: ["charge 6000", "refund 500", "payment 20000"],
    tickets: ["oven 1", "pass 1", "make 1"],
    stock: [
      "DOUGH -600 and 3900 worth 3630",
      "CHEESE 1480 and 5700 worth 78980",
      "HAM -240 worth 0",
      "BUN -1 worth 0",
      "PATTY -1 worth 0",
      "ONION -15 and 400 worth 3573",
      "POTATO 0 and -500 worth 0",
      "MILK 0 and 5000 worth 10000",
      "CAN 21 worth 16800",
      "BOX -1 and 10 worth 1114",
    ],
  });
});
