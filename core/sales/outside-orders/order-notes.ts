// What guests wrote on a whole order ("nut allergy"), and not at one of its lines: everybody who makes or hands out a
// part of it has to read that.
import { type DerivedOrder, isTabOrder, type OrderLine } from "../../orders/derived-order.ts";
import { liveLines } from "../../orders/order-lines.ts";
import { firstLineId, outsideOrderId } from "./external-order.ts";

/**
 * The notes that concern these lines. An order that the till rang up has its customer's notes too, but they are
 * directions for the driver. At a table, each order by QR code has its own, recorded with the first of its lines. Any
 * other order from outside that was merged into the table's is noted with all of the joint food.
 */
export function orderNotes(
  order: Pick<DerivedOrder, "opened" | "lines">,
  orderById: (id: string | undefined) => DerivedOrder | undefined,
  lines: readonly Pick<OrderLine, "line_id">[] = liveLines(order),
): string[] {
  const outside = [...new Set(order.lines.map(outsideOrderId))].flatMap((id) => orderById(id)?.opened ?? []);
  const firstLines = new Set(isTabOrder(order) ? lines.map(firstLineId) : []);
  const notes = [
    ...outside.map(({ external, customer }) => external && customer?.notes),
    ...order.lines
      .filter(({ line_id }) => firstLines.has(line_id))
      .map(({ note, order_note = note }) => order_note),
  ];
  // No schema tests a customer's fields.
  return [...new Set(notes.flatMap((note) => (typeof note === "string" && note.trim()) || []))];
}
