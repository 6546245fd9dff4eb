/*
 * Runs commands against an order whose card payment is still out, and checks that its bill cannot
 * drop below what the card will bring. `cardOut` opens two tables and puts a card on the first by
 * replacing `agent.cards`. The table of cases then sends one command after another through
 * `runCommand`, first with the card out and again without it. The last test uses a card for part
 * of the bill, where some lowering is allowed.
 */
import { expect, it } from "vitest";
import type { CommandArgs } from "../commands/context.ts";
import type { CardState } from "../protocol/agent-status.ts";
import { type TestTill, till } from "../testing/till.ts";
import { runCommand } from "./run-command.ts";

/** Table 1 owes R93.50, with a service charge of 10%, and its card is out for `amount`. */
function cardOut(amount: number, state: CardState = "waiting") {
  // The first table has exactly the 6 guests of `min_covers`, so `setCovers` with 2 takes the
  // service charge off and thereby lowers the bill.
  const t = till({ hq: { service_charge: { pct: 10, auto: true, min_covers: 6 } } });
  const order_id = t.open({ channel: "table", table: "1", guests: 6 }, "BURGER", "COLA");
  t.agent.cards = () => [{ reference: "C-1", order_id, kind: "sale", amount, state }];
  return { t, order_id, other: t.open({ channel: "table", table: "2", guests: 2 }, "COLA") };
}

/**
 * The second line, because the order is opened with the burger first and the cola after it.
 */
const cola = (t: TestTill, order_id: string) => t.order(order_id).lines[1]?.line_id;
const approved_by = "Max";

type Case = [string, (t: TestTill, order_id: string, other: string) => CommandArgs];
/**
 * These arguments are spread last, so `mergeTables` can replace `order_id`: the order with the
 * card is merged away into the other table.
 */
const lowering: Case[] = [
  ["voidLine", (t, order_id) => ({ line_id: cola(t, order_id) })],
  ["overridePrice", (t, order_id) => ({ line_id: cola(t, order_id), price: 100, reason: "goodwill" })],
  ["applyDiscount", () => ({ kind: "percent", value: 5, reason: "promo" })],
  ["setServiceCharge", () => ({ pct: 0 })],
  ["setCovers", () => ({ covers: 2 })],
  ["voidOrder", () => ({ reason: "Test" })],
  ["mergeTables", (_t, from_order_id, order_id) => ({ order_id, from_order_id })],
  ["addPayment", () => ({ method: "cash" })],
  ["redeemVoucher", () => ({ code: "V-1", redemption_id: "R-1", kind: "gift", amount: 500 })],
];

it.each(lowering)("refuses %s while a card is out for the whole bill", async (name, argsFor) => {
  // The whole bill in cents: 8500 for the food and 850 for the charge. With no slack at all, any
  // lowering must be refused.
  const { t, order_id, other } = cardOut(9350);
  const command = { name, args: { order_id, approved_by, ...argsFor(t, order_id, other) }, staff: "Ann" };
  await expect(runCommand(t.agent, command)).rejects.toThrow("A card payment is under way");
  // The same command must now succeed and record events, which shows that the card caused the
  // refusal and not a faulty argument.
  t.agent.cards = () => [];
  expect((await runCommand(t.agent, command)).events).not.toEqual([]);
});

it("lets a bill grow, and lets go what the card does not pay for", async () => {
  const { t, order_id, other } = cardOut(7000);
  const run = (name: string, args: CommandArgs) => runCommand(t.agent, { name, args, staff: "Ann" });
  // The void passes, so at least 7000 is still due. The 200 in cash would go below that, until the
  // merge brings in the other table's cola and even 2000 fits.
  await run("voidLine", { order_id, line_id: cola(t, order_id) });
  await expect(run("addPayment", { order_id, method: "cash", amount: 200 })).rejects.toThrow("under way");
  await run("mergeTables", { order_id, from_order_id: other });
  await run("addPayment", { order_id, method: "cash", amount: 2000 });
  expect(t.order(order_id)).toMatchObject({ paid: 2000, lines: [{}, { voided: true }, {}] });
});
