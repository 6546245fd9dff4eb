// An order's lines with their prices and their way to the kitchen. A held line waits for a fire that
// comes after it: firing the mains says nothing about a main that is ordered later.
import type { StoreEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import type { OrderLine } from "./derived-order.ts";
import { leadsTo, type Merges } from "./merges.ts";
import { firstPer, type OrderHistory } from "./order-history.ts";

type Send = StoreEvent<"OrderSent">;
type Fire = StoreEvent<"CourseFired">;

export interface TracedLine {
  line: OrderLine;
  /** The send or the fire that put the line on a ticket. */
  release: Send | Fire | undefined;
  /** Every fire that covers the line, in id order. */
  fires: Fire[];
}

export function deriveLines(history: OrderHistory, merges: Merges): TracedLine[] {
  const sends = firstSends(history.OrderSent ?? []);
  const voided = new Set(history.LineVoided?.map(({ data }) => data.line_id));
  const overrides = new Map(history.PriceOverridden?.map(({ data }) => [data.line_id, data]));
  return firstPer(history.LineAdded, "line_id").map(({ data }) => {
    const send = sends.get(data.line_id);
    const held = send !== undefined && holds(send, data);
    const fired = (held && history.CourseFired?.filter((fire) => covers(fire, data, send, merges))) || [];
    const sentAgain = held ? history.OrderSent?.find((later) => sendsOn(later, data, send)) : undefined;
    // Whichever came first gave the kitchen the line; after a second send, a fire brings nothing new.
    const fires = sentAgain && !(fired[0] && fired[0].id < sentAgain.id) ? [] : fired;
    const release = held ? (fires[0] ?? sentAgain) : send;
    const progress = {
      voided: voided.has(data.line_id),
      sent: send !== undefined,
      fired: release !== undefined,
    };
    // Spreading into a literal with more fields is several times slower, and this runs for every line sold.
    const line = Object.assign({}, withOverride(data, overrides.get(data.line_id)), progress);
    return { line, release, fires };
  });
}

function firstSends(sends: readonly Send[]): Map<string, Send> {
  const byLine = new Map<string, Send>();
  for (const send of sends) {
    for (const lineId of send.data.line_ids) if (!byLine.has(lineId)) byLine.set(lineId, send);
  }
  return byLine;
}

export function holds({ data }: Send, { course }: Payload<"LineAdded">): boolean {
  return course !== undefined && data.hold_courses?.includes(course) === true;
}

/** A till that knew nothing of the first send sends the line too, and does not hold it. */
function sendsOn(later: Send, line: Payload<"LineAdded">, first: Send): boolean {
  return later.id > first.id && later.data.line_ids.includes(line.line_id) && !holds(later, line);
}

function covers(fire: Fire, line: Payload<"LineAdded">, send: Send, merges: Merges): boolean {
  return (
    fire.data.course === line.course &&
    fire.id > send.id &&
    leadsTo(line.order_id, fire.data.order_id, merges, fire.id)
  );
}

function withOverride(line: Payload<"LineAdded">, change: Payload<"PriceOverridden"> | undefined) {
  if (!change) return line;
  const { order_id: _order, line_id: _line, ...override } = change;
  return { ...line, item: { ...line.item, unit_price: override.to }, override };
}
