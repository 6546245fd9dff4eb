// Several events may carry one record id: a form that was sent again, or the rest of a transfer. A later
// event replaces the items that it names, and leaves the others as they were.
import type { WastedLine } from "../payloads.ts";
import type { MovementEvent } from "./movements.ts";

function itemOf({ code, sku, size = "" }: Pick<WastedLine, "code" | "sku" | "size">): string {
  return code ?? `product ${sku} ${size}`;
}

/** A batch and a portioning are one item each. When the form names another at the next attempt, it meant that one. */
export function itemsNamedBy(event: MovementEvent): string[] {
  return event.type === "BatchMade" || event.type === "StockPortioned"
    ? [event.type]
    : event.data.lines.map(itemOf);
}

/** What still stands of an event once these items are replaced; nothing when that was all of it. */
export function withoutItems(event: MovementEvent, replaced: ReadonlySet<string>): MovementEvent | undefined {
  if (replaced.size === 0) return event;
  if (itemsNamedBy(event).every((item) => replaced.has(item))) return undefined;
  return event.type === "BatchMade" || event.type === "StockPortioned"
    ? event
    : withoutLines(event, replaced);
}

function withoutLines<E extends { data: { lines: Pick<WastedLine, "code" | "sku" | "size">[] } }>(
  event: E,
  replaced: ReadonlySet<string>,
): E {
  const lines = event.data.lines.filter((line) => !replaced.has(itemOf(line)));
  return { ...event, data: { ...event.data, lines } };
}
