// What one station has to make of one send or fired course. Tickets are derived, never recorded.
import type { OrderService, SalesChannel } from "../events/vocabulary.ts";
import { compareText } from "../values/text.ts";
import type { ExternalStatus } from "./derived-order.ts";

export interface TicketLine {
  line_id: string;
  qty: number;
  build: string;
  kind?: "pizza" | "deal";
  name?: string;
  note?: string;
  voided: boolean;
  /** For a deal's slot, its index. */
  slot?: number;
}

export interface KitchenTicket {
  /** The id of the send or fire event, a colon and the station. */
  ticket_id: string;
  order_id: string;
  number: number;
  label: string;
  channel: SalesChannel;
  service: OrderService;
  lane?: "drive_thru";
  station: string;
  /** The station sees every line and waits for nobody, so its ticket says nothing of how far the food is. */
  expediter?: true;
  lines: TicketLine[];
  created_at: number;
  promised_at?: number;
  bumped: boolean;
  /** Earlier stations of the route that have not bumped yet. */
  waiting_for?: string[];
  /** With `waiting_for`: how many entries have passed all their earlier stations. */
  ready?: number;
  next?: string[];
  arrived_at?: number;
  ext_status?: ExternalStatus;
}

/** A further reason needs its words on the kitchen display, and the compiler asks for them. */
export type WaitReason = "stations";

/** Why nobody can begin with it yet. */
export function waitReason({ waiting_for = [] }: KitchenTicket): WaitReason | undefined {
  return waiting_for.length > 0 ? "stations" : undefined;
}

export function isWaiting(ticket: KitchenTicket): boolean {
  return waitReason(ticket) !== undefined;
}

/** The order of `tickets` in the state: open ones first, the oldest first. */
export function compareTickets(a: KitchenTicket, b: KitchenTicket): number {
  return (
    Number(a.bumped) - Number(b.bumped) ||
    a.created_at - b.created_at ||
    compareText(a.ticket_id, b.ticket_id)
  );
}
