/*
 * Drives the commands through a new test till for each case and checks the events that come back
 * or the order derived from them. The amounts and refusals of a plain payment come first, then
 * payments sent twice, and last money that arrives when the bill was already paid, closed, voided
 * or merged. The commands of one test share its till, so their order matters: what a later call
 * may do depends on what the earlier ones left due.
 */
import { describe, expect, it } from "vitest";
import type { CommandArgs } from "../commands/context.ts";
import { till } from "../testing/till.ts";

describe("addPayment on 8500 due", () => {
  // The args are spread last and so override the defaults. A case without a method pays in cash,
  // and one without an amount offers the whole due, here 6500 for the burger and 2000 for the
  // cola.
  const pay = (args: CommandArgs) => {
    const t = till();
    return t.run("addPayment", { order_id: t.open({}, "BURGER", "COLA"), method: "cash", ...args })[0]?.data;
  };

  it("cuts cash to the due and takes the tip out of the change", () => {
    // Nothing is given as tendered, so the 10000 offered counts as that. The amount is the lesser
    // of 10000 and 8500, and the change is 10000 - 8500 - 500 = 1000.
    expect(pay({ amount: 10000, tip: 500 })).toMatchObject({
      amount: 8500,
      tendered: 10000,
      change: 1000,
      tip: 500,
    });
  });

  // Several rows stand one step past a limit: a tip of 1501 where 1500 is left as change, a card
  // payment of 8501, and " AB ", which has two characters once trimmed where a QR reference needs
  // three. The 8501 row has no terminal reference either, so the amount has to be checked first.
  it.each<[CommandArgs, string | RegExp]>([
    [{ method: "account" }, "Unknown method account"],
    [{ amount: 0 }, "Amount must be a positive number of cents"],
    [{ tendered: 8000 }, "Cash tendered is less than the amount"],
    [{ tendered: 10000, tip: 1501 }, "Tip is more than the change"],
    [{ tip: -500 }, "Tip must be a whole number of cents"],
    [{ method: "card", amount: 8501 }, /^card payment is more than the R.?85.00 due$/],
    [{ method: "card", terminal_ref: "" }, "Card payment needs the terminal reference"],
    [{ method: "qr", terminal_ref: " AB " }, "QR payment needs the reference"],
    [{ method: "qr", terminal_ref: "ABC", qr_app: "pigeon" }, "Unknown QR app"],
  ])("refuses %j", (args, refusal) => {
    expect(() => pay(args)).toThrow(refusal);
  });
});

it("knows a repeated payment, also after the order has closed", () => {
  const t = till();
  const payment = { order_id: t.open({}, "COLA"), method: "cash", payment_id: "p1" };
  t.run("addPayment", payment);
  t.run("closeOrder", payment);
  // Repeats are looked for before the order has to be open, so the same id gives neither events
  // nor an error here.
  expect(t.run("addPayment", payment)).toEqual([]);
  const other = { ...payment, order_id: t.open({}, "COLA") };
  expect(() => t.run("addPayment", other)).toThrow("That payment is already on order #1");
});

it("gives the kitchen everything before a payment at the table closes the bill", () => {
  const t = till();
  const order_id = t.open({ channel: "table", table: "1" });
  // The burger's course is held below and the cola is never sent, so the kitchen still waits for
  // both when the payment comes.
  t.add(order_id, "BURGER", { course: 2 });
  t.run("sendOrder", { order_id, hold_courses: [2] });
  t.add(order_id, "COLA");
  const payment = { order_id, pay_id: "c1", amount: 9000, tip: 99.6, last4: "0042" };
  const events = t.run("applyTablePayment", payment);
  expect(events.map(({ type }) => type)).toEqual(["PaymentAdded", "OrderSent", "CourseFired", "OrderClosed"]);
  // Only the 8500 due is booked. The 500 above it does not become a tip: that is 99.6, rounded to
  // 100.
  expect(events[0]?.data).toMatchObject({
    amount: 8500,
    tip: 100,
    terminal_ref: "Paid at the table ····0042",
  });
  expect(t.run("applyTablePayment", payment)).toEqual([]);
  expect(() => t.run("applyTablePayment", { ...payment, pay_id: "c2" })).toThrow(
    "The bill was already closed",
  );
});

it("records why the drawer opened without a sale, and who approved", () => {
  const t = till();
  // A blank text counts as none. Without a reason the drawer opens as "no_sale", which has to be
  // explained, while a float need not be.
  expect(() => t.run("openDrawer", { why: " " })).toThrow("Say why the drawer is opened");
  expect(t.run("openDrawer", { reason: "float" })).toHaveLength(1);
  const opening = { why: "Making change", approved_by: "Max" };
  expect(t.run("openDrawer", opening)[0]?.data).toEqual({ reason: "no_sale", by: "Ann", ...opening });
});

it("books what a terminal has charged in full, whatever has become of the bill meanwhile", () => {
  const store = till();
  const charge = (order_id: string) => {
    const card = { method: "card", terminal_ref: "T-1", terminal_insecure: true };
    const args = { order_id, ...card, amount: 8000, seat: 1, charged: true };
    // Both attempts carry one payment_id, so the second must add nothing.
    for (const _attempt of [1, 2]) store.run("addPayment", { ...args, payment_id: `C-${order_id}` });
  };
  // Each row has the order's status when the charge comes, the flag expected afterwards, and the
  // step that brings the order there. The 8000 is more than the burger's 6500, which "charged"
  // lets through.
  const changes = [
    ["paid", "overpaid", (order_id: string) => store.run("addPayment", { order_id, method: "cash" })],
    ["closed", "overpaid", (order_id: string) => store.run("clearTable", { order_id })],
    ["voided", "paid_after_void", (order_id: string) => store.run("voidOrder", { order_id })],
  ] as const;
  for (const [status, flag, change] of changes) {
    const order_id = store.open({ channel: "table", table: status }, "BURGER");
    if (status === "closed") store.run("addPayment", { order_id, method: "cash" });
    change(order_id);
    charge(order_id);
    expect(store.order(order_id)).toMatchObject({ status, flags: expect.arrayContaining([flag]) });
    expect(store.order(order_id).payments.at(-1)).toMatchObject({ amount: 8000, terminal_insecure: true });
  }

  const [joining = "", staying = ""] = ["1", "2"].map((table) => {
    const order_id = store.open({ channel: "table", table });
    store.add(order_id, "BURGER", { seat: 1 });
    return order_id;
  });
  store.run("mergeTables", { order_id: staying, from_order_id: joining });
  charge(joining);
  // The payment names the order that was merged away, yet shows on the one that stayed. Both
  // tables had a seat 1, so the joining guest sits at seat 2 there. A list has to match in length
  // too, which proves that the second attempt added nothing.
  expect(store.order(staying).payments).toMatchObject([{ amount: 8000, seat: 2 }]);
});

it("puts what was taken or paid back for a table just before its merge on the joint bill, once", () => {
  const t = till();
  const [joining = "", staying = ""] = ["1", "2"].map((table) => {
    const order_id = t.open({ channel: "table", table });
    t.add(order_id, "BURGER", { seat: 1 });
    return order_id;
  });
  t.run("mergeTables", { order_id: staying, from_order_id: joining });
  for (const _attempt of [1, 2])
    t.run("addPayment", { order_id: joining, payment_id: "p", method: "cash", amount: 6500, seat: 1 });
  // Two burgers make 13000, and 6500 stays due because the payment counts once. The refund below
  // raises that to 7000, also once.
  expect(t.order(staying)).toMatchObject({ due: 6500, payments: [{ payment_id: "p", seat: 2 }] });
  const refund = { payment_id: "p", refund_id: "r", amount: 500, approved_by: "Max", reason: "Cold" };
  for (const _attempt of [1, 2]) t.run("refundPayment", { order_id: joining, ...refund });
  expect(t.order(staying)).toMatchObject({ due: 7000, refunds: [{ refund_id: "r" }] });

  const card = { order_id: joining, payment_id: "c" };
  // Without an amount the card pays all that is left on the joint bill, though the order_id is
  // still the merged order's.
  t.run("addPayment", { ...card, method: "card", terminal_ref: "1" });
  t.run("enterTip", { ...card, tip: 500 });
  expect(t.order(staying).payments).toMatchObject([{}, { payment_id: "c", tip: 500 }]);
});
