/*
 * Runs the refund, tender correction and tip commands against a test till and checks the events
 * they return, the order that results and the wording of refusals. Nearly every case starts from
 * the same paid order, built afresh so that no refund or correction leaks into another case. Where
 * a case needs something the commands here don't produce, such as an online payment, it records
 * the event on the till directly and then runs the command on top.
 */
import { describe, expect, it } from "vitest";
import type { CommandName } from "../agent/till-commands.ts";
import type { CommandArgs } from "../commands/context.ts";
import { draftEvent } from "../events/envelope.ts";
import { till } from "../testing/till.ts";

/** A closed order of 12000, paid with 4000 each in cash, by card and on account. */
function paidOrder() {
  const t = till({ hq: { accounts: { list: [{ id: "A1", name: "Acme", balance: 0 }] } } });
  const order_id = t.open();
  t.add(order_id, "COLA", { qty: 6 });
  t.run("addPayment", { order_id, payment_id: "cash", method: "cash", amount: 4000 });
  t.run("addPayment", { order_id, payment_id: "card", method: "card", amount: 4000, terminal_ref: "T1" });
  // No amount is given, so the charge takes the 4000 that cash and card left open.
  t.run("chargeAccount", { order_id, posting_id: "account", account_id: "A1" });
  t.run("closeOrder", { order_id });
  // The caller's arguments are spread last, so a case can blank out the approver or the reason
  // that is otherwise filled in.
  const run = (name: CommandName, args: CommandArgs) =>
    t.run(name, { order_id, approved_by: "Max", reason: "Mistake", ...args });
  return { t, order_id, run };
}

// A string has to occur somewhere in the message, while the pattern ending in `$` also pins its
// end. The last row is the smallest tip that needs approval on 4000: 1001 is over a quarter, 1000
// is not.
it.each<[CommandName, CommandArgs, string | RegExp]>([
  ["refundPayment", { approved_by: "" }, "Manager approval needed for a refund"],
  ["refundPayment", { reason: " " }, "Pick a reason for the refund"],
  ["refundPayment", { payment_id: "card" }, "Card refund needs the terminal reference"],
  ["refundPayment", { method: "account", amount: 4001 }, /40.00 charged to the account$/],
  [
    "correctTender",
    { payment_id: "cash", method: "card", reason: "ok" },
    "Say why the tender is being corrected",
  ],
  ["correctTender", { payment_id: "cash", method: "cash" }, "That payment is already cash"],
  [
    "correctTender",
    { payment_id: "account", method: "cash" },
    "A charge to a customer account cannot be changed",
  ],
  ["enterTip", { payment_id: "cash", tip: 100 }, "Only a card payment taken at the till"],
  ["enterTip", { payment_id: "card", tip: 4001 }, "The tip is more than the payment itself"],
  ["enterTip", { payment_id: "card", tip: 1001, approved_by: null }, "a tip over 25% of the payment"],
])("%s refuses %j", (name, args, refusal) => {
  expect(() => paidOrder().run(name, args)).toThrow(refusal);
});

describe("refundPayment", () => {
  it("never pays back more than the payment, or the order, has left", () => {
    const { run } = paidOrder();
    const first = { refund_id: "r1", payment_id: "cash", amount: 1000 };
    run("refundPayment", first);
    // The same refund_id again is a retry, and yields no events instead of a second refund.
    expect(run("refundPayment", first)).toEqual([]);
    // Of the 4000 in cash 1000 has gone back, so 3000 is the limit and 3001 is one cent too many.
    expect(() => run("refundPayment", { payment_id: "cash", amount: 3001 })).toThrow(
      /30.00 that can be refunded/,
    );
    // This refund names no payment, so only the order limits it: 12000 less 1000 and 10000 leaves
    // 1000. The card payment below still has its full 4000, yet gets just that 1000.
    run("refundPayment", { amount: 10000 });
    expect(run("refundPayment", { payment_id: "card", terminal_ref: "T2" })[0]?.data).toMatchObject({
      amount: 1000,
    });
    expect(() => run("refundPayment", { payment_id: "account" })).toThrow("Nothing left to refund");
  });

  it("pays back what another till's void left on an order, but nothing that was paid online", () => {
    const { t, order_id, run } = paidOrder();
    t.record([
      draftEvent("PaymentAdded", { order_id, payment_id: "online:1", method: "voucher", amount: 500 }),
      draftEvent("OrderVoided", { order_id, reason: "Customer left", approved_by: "Max" }),
    ]);
    // The 500 paid online is not counted, so the limit is 12000 and not 12500.
    expect(() => run("refundPayment", { amount: 12001 })).toThrow(/120.00 that can be refunded/);
    run("refundPayment", { payment_id: "account" });
    // With no arguments the refund takes all that is left, here the 8000 remaining after the
    // account's 4000.
    run("refundPayment", {});
    expect(t.order(order_id)).toMatchObject({ status: "voided", refunded: 12000 });
    expect(() => run("refundPayment", {})).toThrow("Order #1 is voided");
  });

  it("returns a charge to its account", () => {
    expect(paidOrder().run("refundPayment", { payment_id: "account" })).toMatchObject([
      { type: "AccountPosted", data: { kind: "refund", account: "A1", name: "Acme", amount: 4000 } },
    ]);
  });
});

it("corrects to and from voucher, but no payment that redeemed one, unless that was corrected before", () => {
  const { t, order_id, run } = paidOrder();
  // The second correction starts from "voucher", which is allowed because this payment carries no
  // voucher code.
  for (const method of ["voucher", "qr"]) run("correctTender", { payment_id: "card", method });
  const voucher = {
    order_id,
    payment_id: "voucher",
    method: "voucher",
    voucher: "111111111111",
    amount: 500,
  } as const;
  t.record([draftEvent("PaymentAdded", voucher)]);
  const toCash = { payment_id: "voucher", method: "cash" };
  expect(() => run("correctTender", toCash)).toThrow("A payment by voucher cannot be changed here");
  const earlier = { order_id, reason: "Mistake", by: "Ann", approved_by: "Max", amount: 500 };
  t.record([
    draftEvent("TenderCorrected", {
      ...earlier,
      correction_id: "c",
      payment_id: "voucher",
      from: "voucher",
      to: "cash",
    }),
  ]);
  // The method is now cash but the code is still on the payment, so "voucher" is the one tender it
  // may go to. Afterwards the payment equals the original, with no `corrected_from` value left.
  run("correctTender", { payment_id: "voucher", method: "voucher" });
  expect(t.order(order_id).payments.at(-1)).toEqual(voucher);
});

it("corrects a tender and takes one tip, within the trading day", () => {
  const { t, order_id, run } = paidOrder();
  run("correctTender", { payment_id: "cash", method: "card" });
  // The tip rule looks at the corrected method, so this former cash payment takes a tip. 1000 is
  // exactly 25% of 4000 and passes without an approver.
  run("enterTip", { payment_id: "cash", tip: 1000, approved_by: null });
  expect(t.order(order_id).payments[0]).toMatchObject({ method: "card", corrected_from: "cash", tip: 1000 });
  expect(() => run("enterTip", { payment_id: "cash", tip: 1 })).toThrow("already has a tip");
  t.run("closeDay");
  expect(() => run("correctTender", { payment_id: "card", method: "qr" })).toThrow(
    "Order #1 is from trading day 2024-03-04, which is closed. Head office can correct it in HQ.",
  );
});
