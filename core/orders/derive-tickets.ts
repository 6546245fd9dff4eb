// An order's kitchen tickets: one for each send or fired course and each station that has work in it.
// A line passes the stations of its route in turn; an expediter sees every line and waits for nobody.
import type { StoreEvent } from "../events/envelope.ts";
import { isMenuItem } from "../menu/gift-item.ts";
import type { LineItem } from "../menu/line-item.ts";
import { holds, type TracedLine } from "./derive-lines.ts";
import {
  type DerivedOrder,
  isCancelledByChannel,
  isFinished,
  isLongBefore,
  isRefundedInFull,
  type OrderLine,
  type OrderOpening,
} from "./derived-order.ts";
import type { KitchenTicket, TicketLine } from "./kitchen-ticket.ts";
import { earliestTime, latest, type OrderHistory } from "./order-history.ts";
import { courseName, ticketLabel } from "./ticket-label.ts";

/** Where whole orders are put together. */
export interface Pass {
  expediters: readonly string[];
  /** Whether what was done at that time of that trading day, promised for `dueAt` and gone at `goneAt`, is over. */
  isOver: (businessDay: string, at: number, dueAt?: number, goneAt?: number) => boolean;
}

/** The lines that one send or fire gave the kitchen. */
interface TicketGroup {
  event: StoreEvent<"OrderSent" | "CourseFired">;
  label: string;
  lines: OrderLine[];
  /** Its event's, and those of the sends by tills that had not heard of it: a kitchen may have bumped their tickets. */
  ids: string[];
}

/** A line, or one slot of a deal: the unit that is routed. */
interface Entry {
  line: TicketLine;
  route: readonly string[];
}

type Move = StoreEvent<"TicketBumped" | "TicketRecalled">;

/** The group's stations in order, each with what last became of its ticket. */
type Moves = ReadonlyMap<string, Move | undefined>;

/** What one station gets of a group. */
interface StationTicket {
  ticket: KitchenTicket;
  /** Absent until the station is done with it. */
  bumpedAt: number | undefined;
  /** Nobody has to see it any more. */
  isPast: boolean;
}

export function deriveTickets(
  order: DerivedOrder,
  opening: OrderOpening,
  lines: readonly TracedLine[],
  history: OrderHistory,
  pass: Pass,
): { tickets: KitchenTicket[]; kitchen: DerivedOrder["kitchen"] } {
  const groups = ticketGroups(lines, history, ticketLabel(opening, order.table));
  const all = groups.flatMap((group) => ticketsOf(group, order, history, pass));
  const tickets = all.flatMap(({ ticket, isPast }) => (isPast ? [] : ticket));
  const isCalledOff = isCancelledByChannel(order) || isGivenBackAhead(order, history);
  const ext_status = isCalledOff ? "cancelled" : order.ext_status;
  if (ext_status) for (const ticket of tickets) ticket.ext_status = ext_status;
  return { tickets, kitchen: kitchenTimes(all) };
}

function ticketsOf(
  group: TicketGroup,
  order: DerivedOrder,
  history: OrderHistory,
  { expediters, isOver }: Pass,
): StationTicket[] {
  const entries = entriesOf(group.lines);
  if (entries.length === 0) return [];
  const moves = latestMoves(group, entries, history, expediters);
  const isOfPastDay = hasLeftWithItsDay(group, order, moves, history, isOver);
  const hasLeft = isOfPastDay || isCollected(group, history);
  return [...moves].map(([station, move]) => {
    const expedites = expediters.includes(station);
    const own = expedites ? entries : entries.filter(({ route }) => route.includes(station));
    const bumpedAt = bumpTime(move);
    const ticket = plainTicket(order, group, station, own, bumpedAt !== undefined);
    if (expedites) ticket.expediter = true;
    else addRouteFields(ticket, own, moves);
    return { ticket, bumpedAt, isPast: !move && (expedites ? hasLeft : isOfPastDay) };
  });
}

/**
 * Nobody begins the morning with what was not tapped away last night. But a day may end in the middle of service: guests may
 * have yet to pay, or wait for what they have paid, and some come on a later day.
 */
function hasLeftWithItsDay(
  group: TicketGroup,
  order: DerivedOrder,
  moves: Moves,
  history: OrderHistory,
  isOver: Pass["isOver"],
): boolean {
  const { business_day, device_time } = group.event;
  const lastMove = Math.max(device_time, ...[...moves.values()].map((move) => bumpTime(move) ?? 0));
  const goneAt = goneTime(group, order, history);
  return isFinished(order) && isOver(business_day, lastMove, order.opened.promised_at, goneAt);
}

/** When its customer got it, or it was called off. What is called off after its day has ended is news to the cooks. */
function goneTime(group: TicketGroup, order: DerivedOrder, history: OrderHistory): number | undefined {
  if (isCollected(group, history)) return latest(history.OrderCollected)?.device_time;
  if (order.delivery?.status === "delivered") return order.delivery.at;
  if (isCancelledByChannel(order)) return latest(history.AggregatorStatusSet)?.device_time;
  if (!isRefundedInFull(order)) return undefined;
  const { PaymentRefunded = [], AccountPosted = [] } = history;
  return Math.max(...[...PaymentRefunded, ...AccountPosted].map(({ device_time }) => device_time));
}

function kitchenTimes(all: readonly StationTicket[]): DerivedOrder["kitchen"] {
  if (all.length === 0) return undefined;
  const sent_at = Math.min(...all.map(({ ticket }) => ticket.created_at));
  // Drinks alone are ready when the pass has handed them over.
  const cooked = all.filter(({ ticket }) => !ticket.expediter);
  const ready_at = Math.max(...(cooked.length > 0 ? cooked : all).map(({ bumpedAt = Infinity }) => bumpedAt));
  return ready_at === Infinity ? { sent_at } : { sent_at, ready_at };
}

/** Ordered ahead, and all of its money went back before its time: nobody comes for it, and by then nobody remembers. */
function isGivenBackAhead(order: DerivedOrder, history: OrderHistory): boolean {
  const { OrderOpened = [], PaymentRefunded = [], AccountPosted = [] } = history;
  const { promised_at = 0 } = order.opened;
  return (
    isRefundedInFull(order) &&
    isLongBefore(earliestTime(OrderOpened), order.opened) &&
    [...PaymentRefunded, ...AccountPosted].every(({ device_time }) => device_time < promised_at)
  );
}

/** What has left by the pass. An expediter that is set up later has nothing to do with it. */
function isCollected({ event }: TicketGroup, history: OrderHistory): boolean {
  const collected = latest(history.OrderCollected);
  // What a merge brought to a table was not on the tray that left before.
  return collected?.data.order_id === event.data.order_id && collected.id > event.id;
}

function ticketGroups(lines: readonly TracedLine[], history: OrderHistory, label: string): TicketGroup[] {
  const groups: TicketGroup[] = [];
  for (const send of history.OrderSent ?? []) {
    const place = (line: OrderLine) => send.data.line_ids.indexOf(line.line_id);
    const sent = releasedBy(send, lines).sort((a, b) => place(a) - place(b));
    if (sent.length > 0) {
      groups.push({ event: send, label, lines: sent, ids: [send.id] });
      continue;
    }
    // With food of its own it has a ticket of its own, whose bump tells nothing of the others.
    const repeated = groups.filter((group) =>
      group.lines.every((line) => place(line) >= 0 && !holds(send, line)),
    );
    for (const { ids } of repeated) ids.push(send.id);
  }
  for (const fire of history.CourseFired ?? []) {
    const fired = firedLines(fire, lines);
    const courseLabel = `${label} · ${courseName(fire.data.course)}`;
    if (fired.length > 0) groups.push({ event: fire, label: courseLabel, lines: fired, ids: [fire.id] });
  }
  return groups;
}

function releasedBy(event: TracedLine["release"], lines: readonly TracedLine[]): OrderLine[] {
  return lines.filter(({ release }) => release === event).map(({ line }) => line);
}

/** A fire that finds nothing left to release (two tills fired at once) repeats the fire before it. */
function firedLines(fire: StoreEvent<"CourseFired">, lines: readonly TracedLine[]): OrderLine[] {
  const covered = lines.filter(({ fires }) => fires.includes(fire));
  let newest: TracedLine["release"];
  for (const { release } of covered) if (release && (!newest || release.id > newest.id)) newest = release;
  return releasedBy(newest, covered);
}

/** Fees and gift vouchers are nobody's work, or a gift voucher's buyer would wait for the pass. */
function entriesOf(lines: readonly OrderLine[]): Entry[] {
  const entries: Entry[] = [];
  for (const line of lines) {
    if (!isMenuItem(line.item)) continue;
    const { kind, slots } = line.item;
    if (kind === "deal" && slots?.length) entries.push(...slots.map((item, slot) => entry(line, item, slot)));
    else entries.push(entry(line, line.item));
  }
  return entries;
}

function entry({ line_id, qty, note, voided }: OrderLine, item: LineItem, slot?: number): Entry {
  const { kind, name, build, stations } = item;
  const line: TicketLine = {
    line_id,
    qty,
    build,
    ...((kind === "pizza" || kind === "deal") && { kind, name }),
    ...(note && { note }),
    voided,
  };
  if (slot !== undefined) line.slot = slot;
  return { line, route: stations.filter((station, index) => stations.indexOf(station) === index) };
}

function latestMoves(
  { ids }: TicketGroup,
  entries: readonly Entry[],
  history: OrderHistory,
  expediters: readonly string[],
): Moves {
  const moves = new Map<string, Move | undefined>();
  for (const stations of [...entries.map(({ route }) => route), expediters]) {
    for (const station of stations) {
      if (!moves.has(station)) moves.set(station, latestMove(history, ids, station));
    }
  }
  return moves;
}

/** A bump or a recall that names no ticket is for all that existed then. */
function latestMove(history: OrderHistory, groupIds: readonly string[], station: string): Move | undefined {
  const counts = ({ id, data }: Move) =>
    data.station === station &&
    groupIds.some((groupId) => (data.ticket_id ? data.ticket_id === `${groupId}:${station}` : id >= groupId));
  const bump = latest(history.TicketBumped?.filter(counts));
  const recall = latest(history.TicketRecalled?.filter(counts));
  return bump && recall && recall.id > bump.id ? recall : (bump ?? recall);
}

function bumpTime(move: Move | undefined): number | undefined {
  return move?.type === "TicketBumped" ? move.device_time : undefined;
}

function plainTicket(
  order: DerivedOrder,
  { event, label }: TicketGroup,
  station: string,
  entries: readonly Entry[],
  bumped: boolean,
): KitchenTicket {
  const { channel, service, lane, promised_at } = order.opened;
  return {
    ticket_id: `${event.id}:${station}`,
    order_id: order.id,
    number: order.number,
    label,
    channel,
    service,
    ...(lane && { lane }),
    station,
    lines: entries.map(({ line }) => line),
    created_at: event.device_time,
    ...(promised_at !== undefined && { promised_at }),
    bumped,
  };
}

function addRouteFields(ticket: KitchenTicket, entries: readonly Entry[], moves: Moves): void {
  const { station, created_at } = ticket;
  const before = ({ route }: Entry) => route.slice(0, route.indexOf(station));
  const next = new Set(entries.flatMap(({ route }) => route[route.indexOf(station) + 1] ?? []));
  // Nobody waits for a dish that is not made. With nothing left to make, the ticket tells each station in its turn.
  const toMake = entries.filter(({ line }) => !line.voided);
  const earlier = new Set((toMake.length > 0 ? toMake : entries).flatMap(before));
  const waiting = [...earlier].filter((other) => bumpTime(moves.get(other)) === undefined);
  if (waiting.length > 0) {
    ticket.waiting_for = waiting;
    ticket.ready = toMake.filter((entry) => !before(entry).some((other) => waiting.includes(other))).length;
  }
  if (next.size > 0) ticket.next = [...next];
  const arrivedAt = Math.max(...[...earlier].map((other) => bumpTime(moves.get(other)) ?? 0));
  if (waiting.length === 0 && arrivedAt > created_at) ticket.arrived_at = arrivedAt;
}
