// What a ticket says around its items: its age, where it comes from, when to start it and what a tap does.
import {
  type DerivedOrder,
  dayMs,
  formatMoment,
  isForLaterDay,
  isWaiting,
  type KitchenTicket,
  localHHMM,
  minuteMs,
  type OrderDelivery,
  orderNotes,
  type ScreenSettings,
  type TicketStage,
  type TicketTiming,
  translate,
  type WaitReason,
  waitReason,
} from "#core";
import { channelName } from "#frame/display/channel-labels.ts";
import { isCancelled } from "./stations.ts";

type StationNamer = (code: string) => string;

const ticketWarnMs = 5 * minuteMs;
const ticketOldMs = 10 * minuteMs;

/** The ticket's label already names these channels. */
const channelsWithoutChip = ["counter", "table", "bar"];

export function channelChip(channel: string): string | undefined {
  return channelsWithoutChip.includes(channel) ? undefined : channelName(channel);
}

export function ticketState(stage: TicketStage, ageMs: number): "upcoming" | "old" | "warn" | "fresh" {
  if (stage === "elsewhere" || stage === "later") return "upcoming";
  if (ageMs > ticketOldMs) return "old";
  return ageMs > ticketWarnMs ? "warn" : "fresh";
}

export function deliveryBadge({ status, driver_name }: OrderDelivery): string {
  const labels: Record<string, string> = { out: translate("OUT"), assigned: translate("DRIVER") };
  const label = labels[status] ?? status.toUpperCase();
  return driver_name ? `${label} · ${driver_name}` : label;
}

/** What is written on the whole order. At one line of several, it would seem to be about that one alone. */
export function ticketNotes(
  { order_id, lines }: KitchenTicket,
  orderById: (id: string | undefined) => DerivedOrder | undefined,
): string[] {
  const order = orderById(order_id);
  const toMake = lines.filter(({ voided }) => !voided);
  const notes = order ? orderNotes(order, orderById, toMake) : [];
  return notes.filter((note) => !toMake.every((line) => line.note?.trim() === note));
}

interface WaitTexts {
  head: string;
  foot: string;
  /** For a cook who taps it all the same. */
  refusal: string;
}

const waitTexts: Record<WaitReason, (ticket: KitchenTicket, nameOf: StationNamer) => WaitTexts> = {
  stations({ waiting_for = [], ready = 0, lines }, nameOf) {
    const toMake = lines.filter(({ voided }) => !voided).length;
    const arrived = ready > 0 ? translate(" · {ready} of {lines} here", { ready, lines: toMake }) : "";
    return {
      head: translate("Waiting for {join}{x}", { join: waiting_for.map(nameOf).join(", "), x: arrived }),
      foot: translate("Not here yet"),
      refusal: translate("Still at {x}", { x: namesOf(waiting_for, nameOf) }),
    };
  },
};

/** Nothing for a ticket that can be begun. */
export function waitTextsOf(ticket: KitchenTicket, nameOf: StationNamer): WaitTexts | undefined {
  const reason = waitReason(ticket);
  return reason && waitTexts[reason](ticket, nameOf);
}

/** With its day, unless that is today. */
function timeText(instant: number, now: number): string {
  if (!isForLaterDay(instant, now)) return localHHMM(instant);
  return formatMoment(instant, instant - now < 6 * dayMs ? "weekdayTime" : "weekdayDateTime");
}

/** `heldUpSince`: when it was sent, if an outage held it up. */
export function fireHint(
  ticket: KitchenTicket,
  timing: TicketTiming | undefined,
  now: number,
  heldUpSince?: number,
): { kind: "hold" | "fire"; text: string } | undefined {
  if (isWaiting(ticket) || isCancelled(ticket)) return undefined;
  if (heldUpSince !== undefined && ticket.arrived_at === undefined) {
    const hhmm = timeText(heldUpSince, now);
    return { kind: "fire", text: translate("Sent at {hhmm}, came late: already made?", { hhmm }) };
  }
  if (!ticket.next?.length || !timing) return undefined;
  if (timing.hold_until !== undefined) {
    return { kind: "hold", text: translate("Hold until {hhmm}", { hhmm: timeText(timing.hold_until, now) }) };
  }
  if (!timing.fire_now || ticket.promised_at === undefined) return undefined;
  const late = timing.late ? translate(" · running late") : "";
  return { kind: "fire", text: translate("Fire now{x}", { x: late }) };
}

/** What the guest was promised, by the kitchen's clock: the till's may be an hour off. */
export function dueText(
  { promised_at }: KitchenTicket,
  now: number,
  dueAt = promised_at,
): string | undefined {
  return promised_at === undefined || dueAt === undefined
    ? undefined
    : translate("· due {hhmm}", { hhmm: timeText(dueAt, now) });
}

export function tapText(ticket: KitchenTicket, bump: ScreenSettings["bump"], nameOf: StationNamer): string {
  if (isCancelled(ticket)) return translate("Tap to clear");
  const waiting = waitTextsOf(ticket, nameOf);
  if (waiting) return waiting.foot;
  if (bump === "complete" || !ticket.next?.length) return translate("Tap when done");
  return translate("Tap to send to {x}", { x: namesOf(ticket.next, nameOf) });
}

function namesOf(stations: readonly string[], nameOf: StationNamer): string {
  return stations.map(nameOf).join(translate(" and "));
}
