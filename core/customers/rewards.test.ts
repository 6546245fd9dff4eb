/*
 * Checks the points an order earns, the membership event and the receipt lines. The earning cases
 * record events on a test till and pass the order it derives to rewardsPoints, so payment status
 * and totals come from the events. The other cases call their functions directly.
 */
import { expect, it } from "vitest";
import { draftEvent } from "../events/envelope.ts";
import type { OrderOpening } from "../orders/derived-order.ts";
import { giftVoucherItem } from "../sales/vouchers/voucher-lines.ts";
import { testItem, testOpening } from "../testing/events.ts";
import { till } from "../testing/till.ts";
import { rewardsJoinedEvent, rewardsPoints, rewardsReceiptLines } from "./rewards.ts";

/**
 * Money is in cents, so the voucher value of 5000 prints as R50.00, while points_per_rand counts
 * per 100 cents.
 */
const settings = { brand: "Korvu", points_per_rand: 1, voucher: { points: 500, value: 5000 } };

it.each<[Partial<OrderOpening>, number, number, number]>([
  [{}, 20000, 1, 100],
  [{}, 20000, 0.29, 29],
  [{}, 17000, 1, 0],
  [{ channel: "table", external: { source: "qr" } }, 20000, 1, 100],
  [{ channel: "kiosk", external: { source: "kiosk" } }, 20000, 1, 0],
  [{ channel: "web" }, 20000, 1, 0],
])("%j, paid %d, at %d a rand earns %d on its food alone", (opening, amount, points_per_rand, points) => {
  const t = till();
  const order_id = "o";
  const items = [testItem(10090), giftVoucherItem(5000), testItem(1500, [], { kind: "fee" })];
  t.record([
    draftEvent("OrderOpened", testOpening(order_id, opening)),
    ...items.map((item, n) => draftEvent("LineAdded", { order_id, line_id: `l${n}`, qty: 1, item })),
    draftEvent("ServiceChargeSet", { order_id, pct: 10, taxable: false, auto: false, by: "Ann" }),
    draftEvent("PaymentAdded", { order_id, payment_id: "p", method: "cash", amount }),
  ]);
  // Taking voucher, fee and service charge off the total leaves the food's 10090 cents, which is
  // 100 whole units. At 0.29 a unit the product falls just short of 29 and must still give 29. A
  // payment of 17000 does not cover the bill, so that row earns nothing.
  expect(rewardsPoints(t.order(order_id), { ...settings, points_per_rand })).toBe(points);
});

it("records a membership only with the customer's yes, in the words agreed to", () => {
  const join = (input: object) =>
    rewardsJoinedEvent({ agreed: true, phone: "0825550199", ...input }, 5).data.wording;
  // The text "true" is not enough, for the check wants the boolean itself.
  expect(() => join({ agreed: "true" })).toThrow("Tick that the customer agrees to join rewards");
  expect(() => join({ phone: "082" })).toThrow("Enter the full phone number");
  expect(join({})).toMatch(/^Customer agrees to join our rewards: /);
  // In a replacement string $& stands for the matched text, so a brand that holds it must still
  // come out as typed, less its outer spaces.
  expect(join({ brand: " Fish $& Chips " })).toContain("join Fish $& Chips rewards");
});

it.each([
  [0, 480, true, []],
  [40, undefined, true, ["Korvu rewards: 40 points earned"]],
  [40, undefined, false, ["Korvu rewards: about 40 points,", "added when the till syncs"]],
  [40, 0, true, ["Korvu rewards: 40 points earned", "Points balance about 40"]],
  [
    40,
    460,
    true,
    ["Korvu rewards: 40 points earned", "Points balance about 500", "R50.00 reward voucher on its way"],
  ],
])("prints %d points on a balance of %s", (points, balance, synced, lines) => {
  expect(rewardsReceiptLines(settings, points, balance, synced)).toEqual(lines);
});
