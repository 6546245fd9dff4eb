// When each open ticket was sent, by the kitchen's clock. What a till says of it is by its own.
import { createMemo } from "solid-js";
import { isRecord, type KitchenTicket, minuteMs, ownEntry, type SentAt } from "#core";
import { agentStore, openTickets, orderById } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { fromDeviceClock, storeNow, thisMinute } from "#ui/clock.ts";
import { createTillClocks } from "./till-clocks.ts";

const arrivalsKey = "korvu.ticketArrivals";
/** Any of them may be recalled. */
const mostBumped = 500;
/** A slow line is no outage. */
const outageMs = 2 * minuteMs;

interface Arrival {
  /**
   * How long this page had been open when the ticket first stood on it. No clock tells: the store's is known only
   * later, and a device that lost its time with its power is set right at any moment.
   */
  at: number;
  /** Sent long before, while this screen was in use: an outage held it up. */
  heldUp: boolean;
}

function readArrival(stored: unknown): Arrival | undefined {
  if (!isRecord(stored) || typeof stored.at !== "number") return undefined;
  return { at: stored.at, heldUp: stored.heldUp === true };
}

export function createSentTimes(): { sentAt: SentAt; wasHeldUp: (ticket: KitchenTicket) => boolean } {
  const arrivals = new Map<string, Arrival>();
  let inUse = false;
  const kept = keptStorage.readJson(arrivalsKey);
  const beforeReload = isRecord(kept) ? kept : {};
  const tillClocks = createTillClocks();
  const tillOf = ({ order_id }: KitchenTicket) => orderById(order_id)?.opened_by_device ?? "";

  function sentByTillClock(ticket: KitchenTicket): number {
    const lag = tillClocks.lagOf(tillOf(ticket));
    const behind = lag === undefined ? 0 : fromDeviceClock(lag);
    return ticket.created_at + (behind > minuteMs ? behind : 0);
  }

  function forgetOldest(): void {
    const open = new Set(openTickets().map(({ ticket_id }) => ticket_id));
    const bumped = [...arrivals.keys()].filter((id) => !open.has(id));
    for (const id of bumped.slice(0, -mostBumped)) arrivals.delete(id);
  }

  const heard = createMemo(() => {
    const fresh = openTickets().filter(({ ticket_id }) => !arrivals.has(ticket_id));
    const openFor = performance.now();
    const byDeviceClock = Date.now() - openFor;
    for (const ticket of fresh) {
      const before = readArrival(ownEntry(beforeReload, ticket.ticket_id));
      const at = before ? Math.min(before.at - byDeviceClock, openFor) : openFor;
      // By a clock that goes on while a tablet sleeps, as the page's own count does not.
      tillClocks.hear(tillOf(ticket), ticket.created_at, byDeviceClock + at);
      const heldUp = before?.heldUp ?? (inUse && storeNow() - sentByTillClock(ticket) > outageMs);
      arrivals.set(ticket.ticket_id, { at, heldUp });
    }
    inUse = agentStore.state !== null;
    if (fresh.length > 0) {
      forgetOldest();
      const times = [...arrivals].map(([id, { at, heldUp }]) => [id, { at: byDeviceClock + at, heldUp }]);
      keptStorage.writeJson(arrivalsKey, Object.fromEntries(times));
    }
    return arrivals;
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

  return {
    sentAt(ticket) {
      const seenAt = openedAt() + (heard().get(ticket.ticket_id)?.at ?? Number.POSITIVE_INFINITY);
      return Math.min(sentByTillClock(ticket), seenAt);
    },
    wasHeldUp: ({ ticket_id }) => heard().get(ticket_id)?.heldUp === true,
  };
}
