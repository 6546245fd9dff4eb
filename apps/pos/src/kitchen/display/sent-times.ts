// When each open ticket was sent, by the kitchen's clock. What a till says of it is by its own.
import { createMemo } from "solid-js";
import { BoundedMap, isRecord, type KitchenTicket, minuteMs, ownEntry } from "#core";
import { openTickets, orderById } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { fromDeviceClock, thisMinute } from "#ui/clock.ts";
import { createTillClocks } from "./till-clocks.ts";

const arrivalsKey = "korvu.ticketArrivals";
const mostTickets = 500;

export function createSentTimes(): (ticket: KitchenTicket) => number {
  /** When each ticket first stood on this screen. Like the lags, by this device's clock: the store's is known later. */
  const arrivals = new BoundedMap<string, number>(mostTickets);
  const kept = keptStorage.readJson(arrivalsKey);
  const beforeReload = isRecord(kept) ? kept : {};
  const tillClocks = createTillClocks();
  const tillOf = ({ order_id }: KitchenTicket) => orderById(order_id)?.opened_by_device ?? "";

  const clocks = createMemo(() => {
    const fresh = openTickets().filter(({ ticket_id }) => !arrivals.has(ticket_id));
    for (const ticket of fresh) {
      const before = ownEntry(beforeReload, ticket.ticket_id);
      const at = typeof before === "number" ? before : Date.now();
      arrivals.set(ticket.ticket_id, at);
      tillClocks.hear(tillOf(ticket), ticket.created_at, at);
    }
    if (fresh.length > 0) keptStorage.writeJson(arrivalsKey, Object.fromEntries(arrivals));
    return tillClocks;
  });

  return (ticket) => {
    thisMinute();
    const lag = fromDeviceClock(clocks().lagOf(tillOf(ticket)) ?? Number.NaN);
    const seenAt = fromDeviceClock(arrivals.get(ticket.ticket_id) ?? Date.now());
    return Math.min(ticket.created_at + (lag > minuteMs ? lag : 0), seenAt);
  };
}
