/*
 * Lays a few fields over one ticket sent at noon and compares the single word that `ticketStage`
 * answers. The timing is handed in ready made, so no clock or plan takes part.
 */
import { expect, test } from "vitest";
import { hourMs } from "../formats/days.ts";
import type { KitchenTicket } from "../orders/kitchen-ticket.ts";
import { ticketStage } from "./ticket-stage.ts";

const order = { order_id: "A", number: 1, label: "#1", channel: "phone", service: "collection" } as const;
const sentAtNoon = {
  ...order,
  ticket_id: "t",
  station: "oven",
  lines: [],
  created_at: 12 * hourMs,
  bumped: false,
};
const forSix = 18 * hourMs;

test.each<[string, Partial<KitchenTicket>, late: boolean, stage: string]>([
  ["for six o'clock", { promised_at: forSix }, false, "later"],
  ["for six o'clock, by when the kitchen will not have it", { promised_at: forSix }, true, "now"],
  ["for six o'clock, and half made", { promised_at: forSix, arrived_at: 12.5 * hourMs }, false, "now"],
  ["for a guest who was told an hour and a half", { promised_at: 13.5 * hourMs }, false, "now"],
  ["still at the make line", { promised_at: forSix, waiting_for: ["make"] }, false, "elsewhere"],
])("a ticket %s", (_, fields, late, stage) => {
  // `hold_until` is set in each row, so a "now" has to come from `late`, from `arrived_at` or from
  // the promise not counting as ordered ahead. `ticketStage` reads just `hold_until` and `late`.
  const timing = { priority: 0, latest_start: 0, fire_now: false, hold_until: 17 * hourMs, late };
  expect(ticketStage({ ...sentAtNoon, ...fields }, () => timing)).toBe(stage);
});
