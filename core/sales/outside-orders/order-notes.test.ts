/*
 * Checks which notes orderNotes returns for an order or for some of its lines. Orders come in
 * through ingestAggregatorOrder or are opened at the till, and the notes are read back from the
 * derived order. A note sent with an outside order has to stay with that order's food, even when
 * the customer changes, lines are voided or tables are merged. Directions for a driver and wishes
 * for one dish are kept apart from it.
 */
import { expect, it } from "vitest";
import type { CommandArgs } from "../../commands/context.ts";
import { orderCustomerSetEvent } from "../../customers/customer-events.ts";
import type { OrderLine } from "../../orders/derived-order.ts";
import { till } from "../../testing/till.ts";
import { orderNotes } from "./order-notes.ts";
import { aggregatorOrderId } from "./platform-offers.ts";

const note = "NUT ALLERGY";
const lines = [{ sku: "BURGER" }, { sku: "COLA" }];
const customer = { name: "Zoe", phone: "0821234567", address: "1 Main Rd", notes: "Buzz 06" };

/**
 * Without lines it asks for the whole order. The lookup lets orderNotes reach other orders in the
 * till's state, such as one that was merged into this one.
 */
function notesOf(t: ReturnType<typeof till>, id: string, lines?: OrderLine[]): string[] {
  return orderNotes(t.order(id), (each = "") => t.state.orders[each], lines);
}

// The web order is for collection, so the customer's "Buzz 06" is not among the notes even before
// the customer changes.
it.each<[string, CommandArgs]>([
  ["ubereats", { via: "direct" }],
  ["web", { customer, service: "collection" }],
  ["catering", {}],
])("an order from %s keeps its note, whoever becomes its customer", (source, args) => {
  const t = till();
  t.run("ingestAggregatorOrder", { source, ref: "R1", lines, note, ...args });
  const order_id = aggregatorOrderId(source, "R1");
  expect(notesOf(t, order_id)).toEqual([note]);
  // First another phone number, then no customer at all: the note must outlast both.
  for (const change of [{ phone: "0839999999" }, { clear: true }]) {
    t.record([orderCustomerSetEvent({ order_id, ...change }, t.now)]);
    expect(notesOf(t, order_id)).toEqual([note]);
  }
});

it("the note on a delivery from the web shop leaves its driver the way to the door", () => {
  const t = till();
  t.run("ingestAggregatorOrder", { source: "web", ref: "R1", lines, note, customer });
  expect(notesOf(t, aggregatorOrderId("web", "R1"))).toEqual(["NUT ALLERGY · Buzz 06"]);
});

// The same "Buzz 06" as above, but with no note on an outside order, so there is nothing to show.
it("a telephone delivery's notes are for its driver", () => {
  const t = till();
  const order_id = t.open({ channel: "phone", service: "delivery", customer }, "COLA");
  expect(notesOf(t, order_id)).toEqual([]);
});

it("at a table, a note concerns the lines of its own QR order, also once the first of them is taken off", () => {
  const t = till();
  const order_id = t.open({ channel: "table", table: "7" }, "COLA");
  t.run("ingestAggregatorOrder", { source: "qr", ref: "R1", table: "7", lines, note });
  t.run("ingestAggregatorOrder", { source: "qr", ref: "R2", table: "7", lines });
  // Index 1, because the COLA rung up at the till comes first. This is the first line of R1, and
  // voiding it must not take the note from the other one.
  const first = t.order(order_id).lines[1];
  t.run("voidLine", { order_id, line_id: first?.line_id, reason: "removed", approved_by: "Mo" });
  const order = t.order(order_id);
  // Five lines: the till's COLA, two of R1 and two of R2. The voided line is still among them and
  // keeps its note, and R2 came without one.
  expect(order.lines.map((line) => notesOf(t, order_id, [line]))).toEqual([[], [note], [note], [], []]);
  expect(notesOf(t, order_id)).toEqual([note]);
});

it("at a table, what is written at a dish stays with that dish", () => {
  const t = till();
  const wish = [{ sku: "BURGER", note: "no salt" }, { sku: "COLA" }];
  t.run("ingestAggregatorOrder", { source: "qr", ref: "R1", table: "7", lines: wish });
  t.run("ingestAggregatorOrder", { source: "qr", ref: "R2", table: "7", lines: wish, note });
  const order_id = aggregatorOrderId("qr", "R1");
  // The order's note is put before the wish on the first dish of R2. R1 had no note, so its burger
  // shows the wish alone.
  expect(t.order(order_id).lines.map((line) => line.note)).toEqual([
    "no salt",
    undefined,
    `${note}; no salt`,
    undefined,
  ]);
  // The wish "no salt" is not repeated here, although it shares a line's text with the note.
  expect(notesOf(t, order_id)).toEqual([note]);
});

it("a caterer's note stays with the food that is merged into a table's, also with what was added by phone", () => {
  const t = till();
  t.run("ingestAggregatorOrder", { source: "catering", ref: "R1", lines, note });
  const from_order_id = aggregatorOrderId("catering", "R1");
  t.run("addLine", { order_id: from_order_id, line: { sku: "BURGER" } });
  const order_id = t.open({ channel: "table", table: "7" });
  t.run("mergeTables", { order_id, from_order_id });
  const { lines: joint } = t.order(order_id);
  // The third line was added at the till and not sent by the caterer, yet it belongs to the same
  // order and so carries the note too.
  expect(joint.map((line) => notesOf(t, order_id, [line]))).toEqual([[note], [note], [note]]);
});
