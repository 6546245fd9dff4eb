/*
 * Runs attempts in the older stored shape through readAttempts, one row for each storage key, and
 * compares them with the id-keyed commands that come out. A row holds the subject the attempt was
 * kept under, its old facts, and what the result has beyond the defaults of no due and nothing
 * listed.
 */
import { expect, test } from "vitest";
import { readAttempts } from "./earlier-attempts.ts";

const refund = { amount: 5000, method: "cash", reason: "Wrong order", approved_by: "Max" };
const received = { amount: 5000, method: "cash", tendered: 20_000, drawer: "till-1" };

test.each<[string, string, object, object]>([
  [
    "addPayment.payment_id",
    "O-1",
    { due: 6500, taken: { method: "card", amount: 6500, terminal_ref: "T-1" } },
    {
      args: { order_id: "O-1", method: "card", amount: 6500, terminal_ref: "T-1", charged: true },
      due: 6500,
    },
  ],
  ["refundPayment.refund_id", "O-1", refund, { args: { ...refund, order_id: "O-1" } }],
  ["receiveOnAccount.posting_id", "acme", received, { args: { ...received, account_id: "acme" } }],
  [
    "chargeAccount.posting_id",
    "O-1",
    { account: "acme", due: 6500 },
    { args: { order_id: "O-1", account_id: "acme" }, due: 6500 },
  ],
  [
    "redeemVoucher.redemption_id",
    "O-1",
    { code: "100000000016", dueBefore: 6500 },
    { args: { order_id: "O-1", code: "100000000016" }, due: 6500 },
  ],
  [
    "startCardPayment.payment_id",
    "O-1",
    { agent: "till-1", due: 6500, amount: 2000, listed: ["C-1"] },
    { args: { order_id: "O-1", amount: 2000 }, agent: "till-1", due: 6500, listed: ["C-1"] },
  ],
])("an attempt that an earlier version stored is read as its command: %s", (key, subject, facts, attempt) => {
  // The store-1 entry is plain text and no record, so it stays under its key, while the attempt
  // moves from its subject to its own id.
  const stored = { "": "store-1", [subject]: { id: "A-1", state: "unanswered", facts } };
  const read = { "": "store-1", "A-1": { id: "A-1", state: "unanswered", due: 0, listed: [], ...attempt } };
  expect(readAttempts(`korvu.attempts.${key}`, stored)).toEqual(read);
  // A converted attempt has no facts any more, so reading it again must change nothing.
  expect(readAttempts(`korvu.attempts.${key}`, read)).toEqual(read);
});
