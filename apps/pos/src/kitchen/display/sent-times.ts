// When each open ticket was sent, by the kitchen's clock. What a till says of it is by its own.
import { createMemo } from "solid-js";
import { BoundedMap, isRecord, type KitchenTicket, minuteMs, ownEntry, type SentAt } from "#core";
import { openTickets, orderById } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { fromDeviceClock, storeNow, thisMinute } from "#ui/clock.ts";
import { createTillClocks } from "./till-clocks.ts";

const arrivalsKey = "korvu.ticketArrivals";
const mostTickets = 500;

export function createSentTimes(): SentAt {
  /**
   * How long this page had been open when each ticket first stood on it. No clock tells: the store's is known only
   * later, and a device that lost its time with its power is set right at any moment.
   */
  const arrivals = new BoundedMap<string, number>(mostTickets);
  const kept = keptStorage.readJson(arrivalsKey);
  const beforeReload = isRecord(kept) ? kept : {};
  const tillClocks = createTillClocks();
  const tillOf = ({ order_id }: KitchenTicket) => orderById(order_id)?.opened_by_device ?? "";

  const clocks = createMemo(() => {
    const fresh = openTickets().filter(({ ticket_id }) => !arrivals.has(ticket_id));
    const openFor = performance.now();
    const byDeviceClock = Date.now() - openFor;
    for (const ticket of fresh) {
      const before = ownEntry(beforeReload, ticket.ticket_id);
      const at = typeof before === "number" ? Math.min(before - byDeviceClock, openFor) : openFor;
      arrivals.set(ticket.ticket_id, at);
      // By a clock that goes on while a tablet sleeps, as the page's own count does not.
      tillClocks.hear(tillOf(ticket), ticket.created_at, byDeviceClock + at);
    }
    if (fresh.length > 0) {
      const times = [...arrivals].map(([id, at]) => [id, byDeviceClock + at]);
      keptStorage.writeJson(arrivalsKey, Object.fromEntries(times));
    }
    return tillClocks;
  });

  /** By the store's clock. Each minute's news, changed or not, also brings what was learned of the tills' clocks. */
  const openedAt = createMemo(
    () => {
      thisMinute();
      return Math.round(storeNow() - performance.now());
    },
    undefined,
    { equals: false },
  );

  return (ticket) => {
    const lag = clocks().lagOf(tillOf(ticket));
    const behind = lag === undefined ? 0 : fromDeviceClock(lag);
    const seenAt = openedAt() + (arrivals.get(ticket.ticket_id) ?? Number.POSITIVE_INFINITY);
    return Math.min(ticket.created_at + (behind > minuteMs ? behind : 0), seenAt);
  };
}
