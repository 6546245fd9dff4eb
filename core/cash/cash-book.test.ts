/*
 * Drives a CashBook with hand-made events and checks the shift views that come out. A helper opens
 * a shift and hands back short functions that log an event, apply it to the book and read the
 * view. The cases cover repeated events, corrections, the drawer and shift that money belongs to,
 * and the list of closed shifts. The order of the calls matters, since event times and ids decide
 * what counts.
 */
import { expect, test } from "vitest";
import type { Payload } from "../events/payloads.ts";
import { type Stamp, TestLog } from "../testing/events.ts";
import { CashBook } from "./cash-book.ts";

/** An open shift on "till-1" whose view is taken after every event, as the projection does. */
function openDrawer() {
  const log = new TestLog();
  const book = new CashBook([]);
  const add: TestLog["add"] = (...args) => {
    const event = log.add(...args);
    book.apply(event);
    // Reading the view here lets the book keep its sums, so that the next event has to update or
    // drop them. Without this call a stale sum would go unnoticed.
    book.view();
    return event;
  };
  const open = (shift_id: string) =>
    add("ShiftOpened", { shift_id, drawer: "till-1", float: 50000, by: "ann" });
  const pay = (payment_id: string, rest: Partial<Payload<"PaymentAdded">>, stamp?: Stamp) =>
    add(
      "PaymentAdded",
      { order_id: `o-${payment_id}`, payment_id, method: "card", amount: 1000, ...rest },
      stamp,
    );
  // The count id is the same in each call, so a second X count of a shift stands for the first one
  // sent again.
  const count = (kind: "x" | "z", counted: number, shift_id = "s") =>
    add("DrawerCounted", {
      count_id: "c",
      shift_id,
      kind,
      denominations: {},
      counted,
      expected: 0,
      variance: 0,
      by: "ann",
    });
  open("s");
  return { book, add, open, pay, count, shift: () => book.view().open[0] };
}

test("the drawer should hold its float, cash and cash tips, less what was paid back and out", () => {
  const { add, pay, shift } = openDrawer();
  pay("a", { method: "cash", amount: 12000, tip: 500 });
  // The same payment id again: it may add neither money nor an order.
  pay("a", { method: "cash", amount: 12000, tip: 500 });
  pay("elsewhere", { method: "cash" }, { device: "till-2" });
  pay("table", { at_table: true });
  // The refund id is the method, so the second cash refund repeats the first and 2000 leaves the
  // drawer once. The card refund takes no cash.
  for (const method of ["cash", "cash", "card"] as const) {
    add("PaymentRefunded", {
      order_id: "o-a",
      refund_id: method,
      method,
      amount: 2000,
      reason: "x",
      approved_by: "ann",
    });
  }
  for (const [kind, amount] of [
    ["pay_in", 1000],
    ["pay_out", 3000],
    ["drop", 20000],
  ] as const) {
    add("CashMoved", { move_id: kind, shift_id: "s", kind, amount, reason: "x", by: "ann" });
  }
  // 50000 float + 12500 sales - 2000 refunds + 1000 paid in - 3000 paid out - 20000 dropped =
  // 38500.
  expect(shift()).toMatchObject({
    cash_sales: 12500,
    cash_refunds: 2000,
    expected: 38500,
    card: 0,
    other: 1000,
    orders: 2,
  });
  expect(shift()).not.toHaveProperty("untipped");
});

test("the latest correction and the first tip count", () => {
  const { add, pay, shift } = openDrawer();
  for (const id of ["a", "b", "c"]) pay(id, {});
  for (const to of ["qr", "cash"] as const) {
    add("TenderCorrected", {
      order_id: "o-a",
      correction_id: to,
      payment_id: "a",
      from: "card",
      to,
      amount: 1000,
      reason: "x",
      by: "",
      approved_by: "ann",
    });
  }
  // Payment b keeps its first tip, so card holds 1100 for b and 1000 for c, while a has moved to
  // cash.
  for (const tip of [100, 900]) add("TipEntered", { order_id: "o-b", payment_id: "b", tip, by: "" });
  expect(shift()).toMatchObject({
    cash_sales: 1000,
    qr: 0,
    card: 2100,
    card_tips: 1,
    untipped: [{ order: "o-c", payment_id: "c", amount: 1000 }],
  });
});

test("money on account goes into the drawer that it names, once, and is never untipped", () => {
  const { add, shift } = openDrawer();
  const posting = { account: "a", name: "", kind: "payment", amount: 700, by: "", drawer: "till-1" } as const;
  for (const method of ["cash", "cash", "card"] as const) {
    // The event comes from till-2 but names till-1, and the drawer named in the posting wins.
    add("AccountPosted", { ...posting, posting_id: method, method }, { device: "till-2" });
  }
  expect(shift()).toMatchObject({ cash_sales: 700, card: 700, orders: 2 });
  expect(shift()).not.toHaveProperty("untipped");
});

test("a shift ends at the instant of its first Z count, and the latest twenty are listed", () => {
  const { book, open, pay, count } = openDrawer();
  count("x", 1);
  const { device_time } = count("z", 2);
  // Stamped at the very instant of the Z count, this payment still belongs to the shift. The next
  // one does not, so card stays at 1000.
  pay("just", {}, { device_time });
  pay("after", {});
  count("z", 3);
  const [closed] = book.view().closed;
  expect(closed).toMatchObject({ card: 1000, x_counts: [{ counted: 1 }], z: { counted: 2 } });
  expect(closed).not.toHaveProperty("card_tips");
  for (let i = 1; i <= 20; i++) {
    // The very same object must come back while other shifts open and close. In the last round the
    // list is full with s and s1 to s19; closing s20 then pushes s out.
    expect(book.view().closed[0]).toBe(closed);
    open(`s${i}`);
    count("z", 0, `s${i}`);
  }
  expect(book.view().closed.map(({ shift_id }) => shift_id)).toEqual(
    Array.from({ length: 20 }, (_, i) => `s${i + 1}`),
  );
});

test("a movement, an X count or a payment at the table that two tills recorded counts once", () => {
  const { add, pay, count, shift } = openDrawer();
  const drop = { move_id: "m", shift_id: "s", kind: "drop", reason: "Safe", by: "ann" } as const;
  // The ids arrive as B, A, C: A replaces B and C is ignored, which leaves a drop of 1.
  add("CashMoved", { ...drop, amount: 2 }, { id: "B" });
  add("CashMoved", { ...drop, amount: 1 }, { id: "A" });
  add("CashMoved", { ...drop, amount: 3 }, { id: "C" });
  for (const order_id of ["merged", "staying"]) pay("tablepay:1", { order_id, at_table: true });
  for (const counted of [7, 8]) count("x", counted);
  expect(shift()).toMatchObject({ drops: 1, other: 1000, x_counts: [{ counted: 7 }] });
});
