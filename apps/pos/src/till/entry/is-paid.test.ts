/*
 * Runs sample orders through a fresh till and puts the same five questions to each, to pin down
 * where their answers part. Each row opens an order with one burger, runs its steps in turn and
 * compares the answers as a string of marks.
 */
import { expect, test } from "vitest";
import { type CommandArgs, type CommandName, type DerivedOrder, isPaidFor } from "#core";
import { till } from "#core/testing";
import { tableState } from "../floor/table-state.ts";
import { isPaidOff, isReadyToFinish, owesNothing } from "./is-paid.ts";

/**
 * Written without `order_id`, which the loop adds once the order is open.
 */
type Steps = readonly (readonly [CommandName, CommandArgs?])[];

const table = { channel: "table", table: "4" };
const cash = ["addPayment", { method: "cash" }] as const;
const closed = [cash, ["sendOrder"], ["closeOrder"]] as const;
const refund = { reason: "Cold", approved_by: "Max" };
const forNothing = { kind: "percent", value: 100, reason: "staff", approved_by: "Max" };
const promo = {
  code: "1",
  redemption_id: "R-1",
  kind: "promo",
  promo_kind: "amount",
  value: 99_900,
  verified: true,
};

/**
 * Their order is that of the marks in each row.
 */
const questions = [
  isPaidFor,
  isPaidOff,
  isReadyToFinish,
  owesNothing,
  (order: DerivedOrder) => tableState(order) === "paid",
];

// With the voucher, nothing is due but `payments` is empty, so `isReadyToFinish` gives the third
// mark as a dash.
test.each<[answers: string, sample: string, CommandArgs, Steps]>([
  ["- - - - -", "its guests have yet to pay", table, []],
  ["x x x x x", "its guests have paid", table, [cash]],
  ["x x - x -", "a voucher covers all of it", table, [["redeemVoucher", promo]]],
  ["- x - x -", "the staff eat for nothing", table, [["applyDiscount", forNothing]]],
  ["- x x x x", "a platform has taken the money", { payment_flow: "prepaid" }, []],
  ["x x - x x", "it is closed", {}, closed],
  ["- x - - x", "it was closed and refunded", {}, [...closed, ["refundPayment", refund]]],
])("%s %s", (answers, _, opening, steps) => {
  const store = till();
  const order_id = store.open(opening, "BURGER");
  for (const [name, args] of steps) store.run(name, { ...args, order_id });
  const order = store.order(order_id);
  expect(questions.map((isPaid) => (isPaid(order) ? "x" : "-")).join(" ")).toBe(answers);
});
