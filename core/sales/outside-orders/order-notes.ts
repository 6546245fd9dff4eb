// What guests wrote on a whole order ("nut allergy"), and not at one of its lines: everybody who makes or hands out a
// part of it has to read that.
import { type DerivedOrder, isTabOrder, type OrderLine } from "../../orders/derived-order.ts";
import { liveLines } from "../../orders/order-lines.ts";
import { firstLineId } from "./external-order.ts";

/**
 * The notes that concern these lines. An order that the till rang up has its customer's notes too, but they are
 * directions for the driver. At a table, each order by QR code has its own, recorded with the first of its lines.
 */
export function orderNotes(
  order: Pick<DerivedOrder, "opened" | "lines">,
  lines: readonly Pick<OrderLine, "line_id">[] = liveLines(order),
): string[] {
  const { external, customer } = order.opened;
  const firstLines = new Set(isTabOrder(order) ? lines.map(firstLineId) : []);
  const notes = [
    external && customer?.notes,
    ...order.lines.filter(({ line_id }) => firstLines.has(line_id)).map(({ note }) => note),
  ];
  // No schema tests a customer's fields.
  return [...new Set(notes.flatMap((note) => (typeof note === "string" && note.trim()) || []))];
}
