// An order's way through the kitchen, and the marks of what the kitchen cannot make.
// Tickets can be bumped and recalled whatever has become of their order.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { listArg, numericArg, requireText, requireValue, textArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { findOrder, requireOpen, requireUnvoided } from "../commands/order-rules.ts";
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { markedIngredient } from "../menu/sold-out/availability.ts";
import { isWaiting, type KitchenTicket, type TicketLine } from "../orders/kitchen-ticket.ts";
import { heldLines, unsentLines } from "../orders/order-lines.ts";
import { ticketsOfOrder } from "../orders/order-lookup.ts";
import { nonEmpty } from "../values/collections.ts";
import { isWholeNumber } from "../values/numbers.ts";
import { sendDrafts } from "./order-drafts.ts";

const sendOrder: Command = ({ state }, args) => {
  const order = requireOpen(findOrder(state, args));
  const lines = unsentLines(order);
  if (lines.length === 0) throw new CommandError("Nothing new to send");
  // Each course passes through `numericArg` wrapped in an object of its own, as that helper reads
  // a named field. Course 1 and fractions drop out, so [1, 2, 2.5] holds course 2 alone.
  const held = (listArg(args, "hold_courses") ?? [])
    .map((course) => numericArg({ course }, "course"))
    .filter(isWholeNumber)
    .filter((course) => course > 1);
  return sendDrafts(order.id, lines, nonEmpty(held));
};

const fireCourse: Command = ({ state }, args) => {
  const order = requireOpen(findOrder(state, args));
  const course = requireValue(numericArg(args, "course"), "course required");
  if (!isWholeNumber(course)) throw new CommandError("Pick the course to fire");
  // The comparison is strict, so a line without a course matches no number. A course with nothing
  // held is refused rather than fired to no effect.
  if (!heldLines(order).some((line) => line.course === course)) {
    throw new CommandError(`No held items in course ${course}`);
  }
  return [draftEvent("CourseFired", { order_id: order.id, course })];
};

/**
 * Bumping and recalling share this reader, since both events carry the same fields. The order is
 * looked up without asking that it be open, and `ticket_id` may be absent.
 */
function readTicketMove({ state, context }: CommandEnv, args: CommandArgs): Payload<"TicketBumped"> {
  return {
    order_id: findOrder(state, args).id,
    station: requireText(args, "station"),
    by: context.staff,
    ticket_id: textArg(args, "ticket_id"),
  };
}

/**
 * Tickets already bumped are passed over, so repeating the same request adds no second event for
 * them.
 */
function bumpsOf(tickets: readonly KitchenTicket[], order_id: string, by: string): EventDraft[] {
  return tickets
    .filter((ticket) => !ticket.bumped)
    .map(({ station, ticket_id }) => draftEvent("TicketBumped", { order_id, station, by, ticket_id }));
}

/**
 * What is finished together with that ticket: those of the same send further along its route, depth first,
 * but for one that other food has yet to reach, or where some is made from the start: a dessert, say.
 */
export function ticketsAfter(
  tickets: readonly KitchenTicket[],
  ticketId: string | undefined,
): KitchenTicket[] {
  const first = tickets.find(({ ticket_id }) => ticket_id === ticketId);
  if (!first) return [];
  // A station's code may hold a colon itself.
  const sendPrefix = first.ticket_id.slice(0, -first.station.length);
  const send = tickets.filter(({ ticket_id, station }) => ticket_id === sendPrefix + station);
  // The set stops the walk from going round a loop in the routes. It also keeps insertion order,
  // which puts the starting ticket first.
  const reached = new Set<KitchenTicket>();
  const follow = (ticket: KitchenTicket) => {
    reached.add(ticket);
    for (const station of ticket.next ?? []) {
      // A route may name a station that has no ticket in this send; that branch then ends there.
      const next = send.find((other) => other.station === station);
      if (next && !reached.has(next)) follow(next);
    }
  };
  follow(first);

  const cooking = send.filter(({ expediter, bumped }) => !expediter && !bumped).map(({ station }) => station);
  // Asks whether the ticket would still be waiting once the `done` stations were finished. An
  // expediter waits for all stations still cooking in the send, any other ticket for its own
  // `waiting_for`.
  const wouldWait = (ticket: KitchenTicket, done: readonly string[]) => {
    const { expediter, waiting_for = [] } = ticket;
    const before = expediter ? cooking : waiting_for;
    return isWaiting({ ...ticket, waiting_for: before.filter((station) => !done.includes(station)) });
  };
  // A line counts as brought when a ticket that names this station in its `next` holds the same
  // line and slot. One unvoided line that nobody brings means food starts here, so the ticket
  // cannot be finished along with an earlier one.
  const startsFood = ({ station, expediter, lines }: KitchenTicket) => {
    const brought = send.filter(({ next }) => next?.includes(station)).flatMap((before) => before.lines);
    const isBrought = ({ line_id, slot }: TicketLine) =>
      brought.some((line) => line.line_id === line_id && line.slot === slot);
    return !expediter && lines.some((line) => !line.voided && !isBrought(line));
  };
  let finished = [...reached].filter((ticket) => ticket === first || !startsFood(ticket));
  // Dropping one ticket can leave another waiting, so the passes repeat until one removes nothing.
  // Say A is bumped, B also waits for D, and C waits for B: [A, B, C] becomes [A, C], then [A],
  // and a last pass confirms it.
  for (let before = 0; before !== finished.length; ) {
    before = finished.length;
    const stations = finished.map(({ station }) => station);
    finished = finished.filter((ticket) => ticket === first || !wouldWait(ticket, stations));
  }
  // The starting ticket passes both filters and stays first, so cutting one entry leaves the
  // others. `bumpTicket` drafts its event separately.
  return finished.slice(1);
}

const bumpTicket: Command = (env, args) => {
  const bump = readTicketMove(env, args);
  const later = args.complete ? ticketsAfter(ticketsOfOrder(env.state, bump.order_id), bump.ticket_id) : [];
  return [draftEvent("TicketBumped", bump), ...bumpsOf(later, bump.order_id, bump.by)];
};

const recallTicket: Command = (env, args) => [draftEvent("TicketRecalled", readTicketMove(env, args))];

const markOrderReady: Command = ({ state, context }, args) => {
  const order = requireUnvoided(findOrder(state, args));
  const bumps = bumpsOf(ticketsOfOrder(state, order.id), order.id, context.staff);
  // An order that reached the kitchen and has all its tickets bumped gives an empty list, not an
  // error.
  if (!order.kitchen && bumps.length === 0) {
    throw new CommandError(`Order #${order.number} has not gone to the kitchen`);
  }
  return bumps;
};

const markOrderCollected: Command = ({ state, context }, args) => {
  const order = findOrder(state, args);
  // Marking a collected order again adds no event, so the first collection stands.
  if (order.collected_at !== undefined) return [];
  return [draftEvent("OrderCollected", { order_id: order.id, by: context.staff })];
};

function canBeMarked(catalog: Catalog, code: string): boolean {
  const { products, stockItems } = catalogIndex(catalog);
  const ingredient = markedIngredient(code);
  return products.has(code) || (ingredient !== undefined && stockItems.has(ingredient));
}

const setAvailability: Command = ({ catalog, context }, args) => {
  const code = requireText(args, "code");
  if (!canBeMarked(catalog, code)) throw new CommandError(`Unknown product or ingredient ${code}`);
  const available = Boolean(args.available);
  // Any reason other than "other" is taken as "stock", and it is recorded just when the item
  // becomes unavailable. A missing `available` counts as unavailable.
  const whyNot = args.reason === "other" ? "other" : "stock";
  return [
    draftEvent("AvailabilitySet", {
      code,
      available,
      by: context.staff,
      reason: available ? undefined : whyNot,
    }),
  ];
};

export const kitchenCommands = {
  sendOrder,
  fireCourse,
  bumpTicket,
  recallTicket,
  markOrderReady,
  markOrderCollected,
  setAvailability,
} satisfies Record<string, Command>;
