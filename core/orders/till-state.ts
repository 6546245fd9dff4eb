// The whole store as its log adds up: what every screen draws and every command is tested against.
// It travels to screens as JSON, so it holds plain records only.
import type { AttendanceView } from "../attendance/attendance-view.ts";
import type { CashView } from "../cash/cash-view.ts";
import type { DayTotals } from "../day-end/day-totals.ts";
import type { Payload } from "../events/payloads.ts";
import type { StockView } from "../stock/view/stock-view.ts";
import type { DerivedOrder, OrderFlag } from "./derived-order.ts";
import type { KitchenTicket } from "./kitchen-ticket.ts";

export type ConflictKind = Exclude<OrderFlag, "cancelled_external"> | "table_double_booked";

export type AvailabilityMark = Omit<Payload<"AvailabilitySet">, "code"> & { at: number };

export type AccountPosting = Pick<
  Payload<"AccountPosted">,
  "account" | "kind" | "amount" | "order_id" | "method" | "source"
> & { id: string; at: number; device: string; seq: number };

export type MealBookingStatus = "booked" | "cancelled" | "no_show" | "collected";

export type MealBooking = Omit<Payload<"MealBooked">, "booking_id" | "by"> & {
  id: string;
  status: MealBookingStatus;
  at: number;
};

/**
 * A projector keeps `orders`, `tickets` and `printed` in place from one state to the next, so whoever
 * keeps or sends a state copies those three. Nothing else ever changes in place, an order or a ticket
 * no more than another field: what is the same object has not changed.
 */
export interface TillState {
  business_day: string | null;
  orders: Record<string, DerivedOrder>;
  /** Sorted by `compareTickets`. A projector brings it up to date when it is read; see `ticketsOfOrder`. */
  tickets: KitchenTicket[];
  unavailable: string[];
  /** The printer of each ticket's first print. */
  printed: Record<string, string>;
  locks: Record<string, Payload<"TableLockTaken">>;
  conflicts: { order_id: string; kind: ConflictKind }[];
  quarantined: string[];
  unknown_events: number;
  event_count: number;
  /** The latest seven, ascending. */
  closed_days?: string[];
  /** For each reopened day, its highest Z and the totals of the Z before. */
  day_z?: Record<string, { z: number; base?: DayTotals }>;
  avail_marks?: Record<string, AvailabilityMark>;
  account_postings?: AccountPosting[];
  meal_bookings?: MealBooking[];
  stock?: StockView;
  cash?: CashView;
  attendance?: AttendanceView;
}

/** Never changes afterwards. */
export function copyOfState({ orders, tickets, printed, ...fields }: TillState): TillState {
  return { ...fields, orders: { ...orders }, tickets: [...tickets], printed: { ...printed } };
}

export function emptyTillState(): TillState {
  return {
    business_day: null,
    orders: {},
    tickets: [],
    unavailable: [],
    printed: {},
    locks: {},
    conflicts: [],
    quarantined: [],
    unknown_events: 0,
    event_count: 0,
  };
}
