/*
 * Checks when a device out of reach leads to a warning before a refund, and that an order refunded
 * too often is still listed on the next business day. The tests share one opened order and only
 * read it.
 */
import { expect, test } from "vitest";
import { addDays, type Peer } from "#core";
import { till } from "#core/testing";
import { flaggedEarlier } from "../orders/order-lists.ts";
import { refundedElsewhereWarning } from "./refunded-elsewhere.ts";

const store = till();
const order_id = store.open({}, "COLA");
const order = store.order(order_id);

test.each<[string, Partial<Peer>, boolean]>([
  ["that is linked", { online: true }, false],
  ["that left before the order was opened", { last_seen: 1 }, false],
  ["that takes no money", { role: "kds" }, false],
  ["that knows the order", {}, true],
])("of a device %s, whoever refunds is told: %j", (_, peer, told) => {
  // Warns as it stands, so each row above changes at most one field to show what silences it.
  // Infinity is later than any opening time, and 1 is before it.
  const away: Peer = { device: "till-2", role: "till", online: false, last_seen: Infinity, behind: 0 };
  expect(refundedElsewhereWarning(order, [{ ...away, ...peer }])?.includes("till-2") ?? false).toBe(told);
});

test("what two tills have refunded apart is still in sight the day after", () => {
  const business_day = addDays(order.business_day, 1);
  const flagged = { ...order, flags: ["over_refunded" as const] };
  const conflicts = [{ order_id, kind: "over_refunded" as const }];
  expect(flaggedEarlier({ conflicts, business_day, orders: { [order_id]: flagged } })).toEqual([flagged]);
});
