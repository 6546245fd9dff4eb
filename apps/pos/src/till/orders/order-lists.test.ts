/*
 * Checks how orders are sorted into the sheet's lists, which actions a closed one offers, how
 * orders read, and when a delivery may go to a driver. One order is opened and sent through the
 * test till as the module loads. After that, `order` makes copies of it with some fields replaced,
 * and the functions under test get those copies directly. The store is not written to again, so
 * the tests do not depend on each other's order. Copies keep the sample's id, lines and business
 * day unless a case replaces them, so the list tests tell them apart by number or as whole
 * objects.
 */
import { expect, test } from "vitest";
import { type DerivedOrder, minuteMs, type OrderOpening, type OrderPaymentMethod } from "#core";
import { testDay, till } from "#core/testing";
import { orderStatusLabel } from "../entry/order-labels.ts";
import { deliveryStatusText, dispatchStep, isTooEarly, recordedNothing } from "./dispatch.ts";
import { closedOrderActions, orderLists } from "./order-lists.ts";
import { closedOrderNote, openOrderNote, orderTitle } from "./order-words.ts";

/**
 * The sample has two items that are sent and not yet ready. Later cases lean on that: the blind
 * note reads "2 items", and a delivery reads "in the kitchen" unless its row replaces `kitchen`.
 */
const store = till();
const sampleId = store.open({ channel: "counter" }, "CHIPS", "CHIPS");
store.run("sendOrder", { order_id: sampleId });
const sample = store.order(sampleId);

/**
 * Fields are replaced as given and nothing is worked out again: a row that changes `paid` or
 * `refunded` must set `due` itself where that matters. `opened` is merged separately and written
 * last, so the sample's other opening fields stay, and an `opened` inside `fields` would be lost.
 */
function order(fields: Partial<DerivedOrder>, opened: Partial<OrderOpening> = {}): DerivedOrder {
  return { ...sample, total: 5000, due: 0, ...fields, opened: { ...sample.opened, ...opened } };
}

const delivery = { channel: "phone", service: "delivery" } as const;
const delivered = { status: "delivered", at: 1 } as const;
/**
 * The same voided order with 5000 paid is flagged without this payment, and is in no list with it.
 */
const paidOnline = { order_id: sample.id, payment_id: "online:1", method: "voucher", amount: 5000 } as const;

// The expected names follow the key order of what `orderLists` returns: flagged, open, cancelled,
// delivery, closed. Two names mean that the order must show in both lists: a closed one with 100
// due is open for that payment and still among the closed.
test.each<[string, DerivedOrder, string[]]>([
  ["paid, not yet closed", order({ status: "paid" }), ["open"]],
  ["voided delivery", order({ status: "voided" }, delivery), []],
  [
    "voided, and a driver has it",
    order({ status: "voided", delivery: { status: "out", at: 1 } }, delivery),
    ["cancelled"],
  ],
  ["cancelled by its channel", order({ status: "voided", flags: ["cancelled_external"] }), ["cancelled"]],
  [
    "closed, and added to by a till that had not heard",
    order({ status: "closed", due: 100 }),
    ["open", "closed"],
  ],
  ["closed, waiting for a driver", order({ status: "closed" }, delivery), ["delivery", "closed"]],
  ["delivered", order({ status: "closed", delivery: delivered }, delivery), ["closed"]],
  ["delivered, money due", order({ due: 100, delivery: delivered }, delivery), ["open", "delivery"]],
  [
    "paid on two tills",
    order({ status: "closed", flags: ["double_close", "overpaid"] }),
    ["flagged", "closed"],
  ],
  ["paid on two tills, and put right", order({ status: "closed", flags: ["double_close"] }), ["closed"]],
  ["paid here, voided there", order({ status: "voided", paid: 5000 }), ["flagged"]],
  ["paid online, voided here", order({ status: "voided", paid: 5000, payments: [paidOnline] }), []],
  ["a platform's delivery", order({}, { channel: "mrd", service: "delivery" }), ["open"]],
])("the lists of an order: %s", (_, one, names) => {
  // `moreClosed` is among these entries too. It is a boolean without a `length`, and undefined > 0
  // is false, so the filter drops it.
  const lists = Object.entries(orderLists(testDay, [one]));
  expect(lists.filter(([, orders]) => orders.length > 0).map(([name]) => name)).toEqual(names);
});

test("open orders are all listed, lowest number first; of the closed, the twelve highest", () => {
  const numbers = [3, 13, 1, 2, 4, 5, 6, 7, 8, 9, 10, 12, 11];
  const listed = (status: "open" | "closed") =>
    orderLists(
      testDay,
      numbers.map((number) => order({ number, status })),
    )[status].map(({ number }) => number);
  expect(listed("open")).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13]);
  // The copies do not differ in `closed_at`, so the sort by the clock is a tie throughout and
  // keeps the descending numbers it was given. Of thirteen, number 1 falls off.
  expect(listed("closed")).toEqual([13, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2]);
});

test("recently closed begins with what was closed last, whichever till numbered it", () => {
  // By number this would be 40, 9, 1. The closing times 3, 2, 1 put number 1 first.
  const [first, table, ofOtherTill] = [
    order({ number: 9, status: "closed", closed_at: 1 }),
    order({ number: 1, status: "closed", closed_at: 3 }),
    order({ number: 40, status: "closed", closed_at: 2 }),
  ];
  expect(orderLists(testDay, [first, table, ofOtherTill]).closed).toEqual([table, ofOtherTill, first]);
});

test("what earlier days have left follows the open day's own, by when it is due", () => {
  const left = { business_day: "2024-03-01", number: 1 };
  // The sort key is -1 for an order of the open day, else its promised time, or 0 without one. So
  // 4 has -1, `early` has 0, 306 has 30 and the open number 2 has 90. The number decides only
  // between equal keys, which is why 306 precedes 2.
  const dueAt = (promised_at: number, number: number) => order({ ...left, number }, { promised_at });
  // Number 2 is used twice on purpose: this closed delivery and the open order due at 90 are
  // different orders, and each must land in its own list.
  const [early, ownDelivery] = [order(left), order({ ...left, number: 2, status: "closed" }, delivery)];
  const today = [order({ number: 4 }), order({ number: 5, status: "closed" })];
  const { open, closed } = orderLists(testDay, [dueAt(90, 2), dueAt(30, 306), early, ownDelivery, ...today]);
  expect([open, closed].map((list) => list.map(({ number }) => number))).toEqual([
    [4, 1, 306, 2],
    [5, 2],
  ]);
});

test("the day's earlier closed orders come into reach twelve at a time", () => {
  const day = Array.from({ length: 25 }, (_, place) => order({ number: place + 1, status: "closed" }));
  // One page reaches places 0 to 11, which are numbers 25 to 14. Two pages end at number 2, with
  // one order left over. Three would hold 36, so all 25 fit and `moreClosed` turns false.
  const pages = [1, 2, 3].map((count) => orderLists(testDay, day, [], count));
  expect(pages.map(({ closed, moreClosed }) => [closed.at(-1)?.number, moreClosed])).toEqual([
    [14, true],
    [2, true],
    [1, false],
  ]);
});

test("beyond those twelve, a paid delivery at the store and an earlier day's order can still be refunded", () => {
  // Numbers 1 to 4 are, in turn, without a delivery record, failed, out and delivered. An
  // undefined status passes through `&&`, so number 1 gets no `delivery` at all.
  const deliveries = ([undefined, "failed", "out", "delivered"] as const).map((status, place) =>
    order({ number: place + 1, status: "closed", delivery: status && { status, at: 1 } }, delivery),
  );
  const later = Array.from({ length: 12 }, (_, place) => order({ number: place + 10, status: "closed" }));
  const closedToday = { status: "closed", closed_on: sample.business_day } as const;
  const earlier = order({ ...closedToday, number: 7, business_day: "2024-03-01" });
  const { closed } = orderLists(testDay, [...deliveries, ...later, earlier]);
  // Numbers 21 to 10 fill the first twelve places. Behind them 4 and 3 are dropped, while 2 and 1
  // stay because they are at the store. Number 7 comes last despite its higher number, since the
  // business day is compared before the number.
  expect(closed.slice(12).map(({ number }) => number)).toEqual([2, 1, 7]);
});

// The columns are paid, refunded, payment methods and expected actions. One payment that is
// neither "account" nor "aggregator" is enough for "tender". With nothing paid, "void" is offered
// only if something was refunded.
test.each<[number, number, OrderPaymentMethod[], string[]]>([
  [5000, 0, ["account", "cash"], ["refund", "tender"]],
  [5000, 0, ["account", "aggregator"], ["refund"]],
  [0, 5000, ["cash"], ["void"]],
  [0, 0, [], []],
])("closed with %i paid and %i refunded by %j offers %j", (paid, refunded, methods, actions) => {
  // For an order that is not voided, only the method of a payment is read, so an amount of 1 need
  // not add up to `paid`.
  const payments = methods.map((method) => ({ order_id: sample.id, payment_id: method, method, amount: 1 }));
  expect(closedOrderActions(order({ paid, refunded, payments }))).toEqual(actions);
});

test("an order is named by its place, else its customer, else its channel; a blind one hides its amounts", () => {
  // Table T9, where the order is now, wins over T1, where it was opened.
  expect([
    orderTitle(order({ table: "T9" }, { channel: "table", table: "T1", customer: { name: "Sam" } })),
    orderTitle(order({}, { channel: "bar", table: "Lee" })),
    orderTitle(order({}, { customer: { name: "Sam" } })),
    orderTitle(order({}, { channel: "web" })),
  ]).toEqual(["Table T9", "Tab Lee", "Sam", "Online"]);
  // Amounts are in cents: 2000 due reads R20.00. With nothing due, the note falls back to the
  // total of 5000, R50.00.
  expect([
    openOrderNote(order({ due: 2000 }), true),
    openOrderNote(order({ due: 2000 }), false),
    openOrderNote(order({ ext_status: "unconfirmed" }), false),
    closedOrderNote(order({ refunded: 500 })),
  ]).toEqual(["2 items", "R20.00 due", "R50.00 · not yet confirmed", "R50.00 · refunded R5.00"]);
});

const byJo = { at: 1, driver_name: "Jo", reason: "no answer" };

// In the second row the 1000 due is exactly what was refunded, so the delivery stays "ready" and
// is not taken for unpaid. A delivery that is assigned or out is "away" even with 100 due, but a
// failed one is judged afresh, and the same 100 makes it "unpaid". The reason shows only on a
// failed delivery.
test.each<[Partial<DerivedOrder>, string, string]>([
  [{ due: 123_450 }, "in the kitchen · R1234.50 to pay", "unpaid"],
  [
    { status: "closed", due: 1000, refunded: 1000, paid: 4000 },
    "in the kitchen · waiting for a driver",
    "ready",
  ],
  [{ due: 0, kitchen: { sent_at: 1, ready_at: 2 } }, "ready · waiting for a driver", "ready"],
  [{ due: 0, kitchen: undefined }, "ready · waiting for a driver", "ready"],
  [{ due: 0, delivery: { ...byJo, status: "assigned" } }, "in the kitchen · with driver · Jo", "away"],
  [{ due: 0, status: "open" }, "Open · waiting for a driver", "unsent"],
  [{ due: 100, delivery: { ...byJo, status: "out" } }, "out for delivery · Jo", "away"],
  [
    { due: 0, delivery: { ...byJo, status: "failed" } },
    "not delivered — back at store · Jo (no answer)",
    "ready",
  ],
  [
    { status: "closed", due: 5000, refunded: 5000, paid: 0, delivery: { ...byJo, status: "assigned" } },
    "refunded · in the kitchen · with driver · Jo",
    "away",
  ],
  [{ due: 100, delivery: { at: 1, status: "failed" } }, "not delivered — back at store", "unpaid"],
])("a delivery %j reads %j and is %s", (one, text, step) => {
  expect([deliveryStatusText(order(one)), dispatchStep(order(one))]).toEqual([text, step]);
});

test("the kitchen has an order until all of it is ready", () => {
  const kitchen = { sent_at: 1, ready_at: 2 };
  const [line] = sample.lines;
  // The kitchen has finished what it was sent, but one line is unsent again, and that alone takes
  // the label back from "Ready".
  const addedTo = order({ kitchen, lines: line ? [{ ...line, sent: false }] : [] });
  const labels = [order({}), order({ kitchen }), addedTo].map(orderStatusLabel);
  expect(labels).toEqual(["In kitchen", "Ready", "In kitchen"]);
});

test("a driver gets a delivery at most an hour before it is due, or on its day as soon as it is packed", () => {
  const packed = { sent_at: 1, ready_at: 2 };
  // Returns the promised times, in minutes from now, at which the order is still held back.
  // Without an argument it uses the sample's kitchen, where the food is still being made.
  const waiting = (kitchen = sample.kitchen) =>
    [undefined, -5, 60, 61, 150, 24 * 60].filter((inMinutes) => {
      // Now is 0, so the minutes are the promised time itself. Undefined stays undefined, and
      // `isTooEarly` then takes the order as due now.
      const promised_at = inMinutes && inMinutes * minuteMs;
      return isTooEarly(order({ kitchen }, { ...delivery, promised_at }), 0, "Africa/Johannesburg");
    });
  // At 60 minutes the wait equals the hour and is not more than it, so the order may go; 61 is
  // held. Time 0 is 02:00 in Johannesburg, so 150 minutes is still the same day and 24 hours is
  // the next, which holds back even packed food.
  expect([waiting(), waiting(packed)]).toEqual([[61, 150, 24 * 60], [24 * 60]]);
});

test("only an answer that lists no events counts as having recorded nothing", () => {
  expect([[], { events: [] }, { drafts: [] }].map(recordedNothing)).toEqual([true, true, true]);
  // An answer with neither list must not count as empty, or the dispatch row would report a failed
  // handover after a command that went through.
  expect([[{}], { events: [{}] }, { order_id: "a" }].map(recordedNothing)).toEqual([false, false, false]);
});
