// The store's one list of tickets, in the order of `compareTickets`. Open tickets stand in front of all
// that were ever bumped, so a send or a bump shifts the whole list: that waits until somebody reads it.

import { insertSorted, placeOf, removeSorted } from "../values/sorted-list.ts";
import { compareTickets, type KitchenTicket } from "./kitchen-ticket.ts";

type Tickets = readonly KitchenTicket[];

/** Beyond this many removals and insertions, one sort is cheaper. */
const mostSingleMoves = 64;

export class TicketList {
  private readonly list: KitchenTicket[] = [];
  private pending = new Map<string, { listed: Tickets; current: Tickets }>();

  replace(orderId: string, before: Tickets, current: Tickets): void {
    this.pending.set(orderId, { listed: this.pending.get(orderId)?.listed ?? before, current });
  }

  sorted(): KitchenTicket[] {
    if (this.pending.size === 0) return this.list;
    const changes = [...this.pending.values()];
    this.pending = new Map();
    const stale = changes.flatMap(({ listed }) => listed);
    const fresh = changes.flatMap(({ current }) => current);
    if (stale.length + fresh.length > mostSingleMoves) replaceBySorting(this.list, stale, fresh);
    else replaceOneByOne(this.list, stale, fresh);
    return this.list;
  }
}

function replaceBySorting(list: KitchenTicket[], stale: Tickets, fresh: Tickets): void {
  const gone = new Set(stale);
  const kept = list.splice(0).filter((ticket) => !gone.has(ticket));
  for (const ticket of kept.concat(fresh).sort(compareTickets)) list.push(ticket);
}

function replaceOneByOne(list: KitchenTicket[], stale: Tickets, fresh: Tickets): void {
  const arriving = [...fresh];
  for (const ticket of stale) {
    const samePlace = arriving.findIndex((other) => compareTickets(ticket, other) === 0);
    const [successor] = samePlace < 0 ? [] : arriving.splice(samePlace, 1);
    if (successor) list[placeOf(list, ticket, compareTickets)] = successor;
    else removeSorted(list, ticket, compareTickets);
  }
  for (const ticket of arriving) insertSorted(list, ticket, compareTickets);
}
