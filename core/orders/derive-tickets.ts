// An order's kitchen tickets: one for each send or fired course and each station that has work in it.
// A line passes the stations of its route in turn; an expediter sees every line and waits for nobody.
import type { StoreEvent } from "../events/envelope.ts";
import type { LineItem } from "../menu/line-item.ts";
import type { TracedLine } from "./derive-lines.ts";
import {
  type DerivedOrder,
  isCancelledByChannel,
  type OrderLine,
  type OrderOpening,
} from "./derived-order.ts";
import type { KitchenTicket, TicketLine } from "./kitchen-ticket.ts";
import { latest, type OrderHistory } from "./order-history.ts";
import { courseName, ticketLabel } from "./ticket-label.ts";

/** The lines that one send or fire gave the kitchen. */
interface TicketGroup {
  event: StoreEvent<"OrderSent" | "CourseFired">;
  label: string;
  lines: OrderLine[];
}

/** A line, or one slot of a deal: the unit that is routed. */
interface Entry {
  line: TicketLine;
  route: readonly string[];
}

/** The group's stations in order, each with the time of its bump while it is bumped. */
type BumpTimes = ReadonlyMap<string, number | undefined>;

export function deriveTickets(
  order: DerivedOrder,
  opening: OrderOpening,
  lines: readonly TracedLine[],
  history: OrderHistory,
  expediters: readonly string[],
): { tickets: KitchenTicket[]; kitchen: DerivedOrder["kitchen"] } {
  const tickets: KitchenTicket[] = [];
  let readyAt = 0;
  for (const group of ticketGroups(lines, history, ticketLabel(opening, order.table))) {
    const entries = entriesOf(group.lines);
    const bumps = bumpTimes(group, entries, history, expediters);
    for (const [station, bumpedAt] of bumps) {
      const expedites = expediters.includes(station);
      const own = expedites ? entries : entries.filter(({ route }) => route.includes(station));
      const ticket = plainTicket(order, group, station, own, bumpedAt !== undefined);
      if (!expedites) {
        addRouteFields(ticket, own, bumps);
        readyAt = Math.max(readyAt, bumpedAt ?? 0);
      }
      const ext_status = isCancelledByChannel(order) ? "cancelled" : order.ext_status;
      if (ext_status) ticket.ext_status = ext_status;
      tickets.push(ticket);
    }
  }
  if (tickets.length === 0) return { tickets, kitchen: undefined };
  const sent_at = tickets.reduce((first, ticket) => Math.min(first, ticket.created_at), Infinity);
  const cooking = tickets.filter(({ station }) => !expediters.includes(station));
  const isReady = cooking.length > 0 && cooking.every(({ bumped }) => bumped);
  return { tickets, kitchen: isReady ? { sent_at, ready_at: readyAt } : { sent_at } };
}

function ticketGroups(lines: readonly TracedLine[], history: OrderHistory, label: string): TicketGroup[] {
  const groups: TicketGroup[] = [];
  for (const send of history.OrderSent ?? []) {
    const place = (line: OrderLine) => send.data.line_ids.indexOf(line.line_id);
    const sent = releasedBy(send, lines).sort((a, b) => place(a) - place(b));
    if (sent.length > 0) groups.push({ event: send, label, lines: sent });
  }
  for (const fire of history.CourseFired ?? []) {
    const fired = firedLines(fire, lines);
    const courseLabel = `${label} · ${courseName(fire.data.course)}`;
    if (fired.length > 0) groups.push({ event: fire, label: courseLabel, lines: fired });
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

function entriesOf(lines: readonly OrderLine[]): Entry[] {
  const entries: Entry[] = [];
  for (const line of lines) {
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

function bumpTimes(
  { event }: TicketGroup,
  entries: readonly Entry[],
  history: OrderHistory,
  expediters: readonly string[],
): BumpTimes {
  const times = new Map<string, number | undefined>();
  for (const stations of [...entries.map(({ route }) => route), expediters]) {
    for (const station of stations) {
      if (!times.has(station)) times.set(station, latestBump(history, event.id, station)?.device_time);
    }
  }
  return times;
}

/** None when the ticket was recalled since. A bump that names no ticket is for all that existed then. */
function latestBump(history: OrderHistory, groupId: string, station: string) {
  const counts = ({ id, data }: StoreEvent<"TicketBumped" | "TicketRecalled">) =>
    data.station === station && (data.ticket_id ? data.ticket_id === `${groupId}:${station}` : id >= groupId);
  const bump = latest(history.TicketBumped?.filter(counts));
  const recall = latest(history.TicketRecalled?.filter(counts));
  return bump && recall && recall.id > bump.id ? undefined : bump;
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

function addRouteFields(ticket: KitchenTicket, entries: readonly Entry[], bumps: BumpTimes): void {
  const waiting: string[] = [];
  const next: string[] = [];
  let ready = 0;
  let arrivedAt = ticket.created_at;
  for (const { route } of entries) {
    const step = route.indexOf(ticket.station);
    let passed = true;
    for (const earlier of route.slice(0, step)) {
      const bumpedAt = bumps.get(earlier);
      if (bumpedAt !== undefined) arrivedAt = Math.max(arrivedAt, bumpedAt);
      else if (!waiting.includes(earlier)) waiting.push(earlier);
      passed &&= bumpedAt !== undefined;
    }
    if (passed) ready++;
    const following = route[step + 1];
    if (following && !next.includes(following)) next.push(following);
  }
  if (waiting.length > 0) Object.assign(ticket, { waiting_for: waiting, ready });
  if (next.length > 0) ticket.next = next;
  if (waiting.length === 0 && arrivedAt > ticket.created_at) ticket.arrived_at = arrivedAt;
}
