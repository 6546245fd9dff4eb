// The parts of the state that belong to no order: what is sold out, table locks, printed tickets,
// house-account postings and meal bookings.

import { compareById } from "../events/compare-by-id.ts";
import type { StoreEvent } from "../events/envelope.ts";
import { omitAbsent } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import { Register } from "./register.ts";
import type { AccountPosting, MealBooking, MealBookingStatus, TillState } from "./till-state.ts";

type Deciding<T extends StoreEvent["type"]> = ReadonlyMap<string, StoreEvent<T>>;

/** A booking only ever moves up: one that was collected stays so, whatever arrives later. */
const bookingRanks: Record<MealBookingStatus, number> = { booked: 0, cancelled: 1, no_show: 2, collected: 3 };

export class StoreFacts {
  readonly availability = new Register("latest", availabilityFields);
  readonly locks = new Register("latest", (locks: Deciding<"TableLockTaken">) =>
    Object.fromEntries(byKey(locks).map(([table, { data }]) => [table, data])),
  );
  readonly postings = new Register("first", (postings: Deciding<"AccountPosted">) =>
    byId(postings).map(accountPostingOf),
  );
  readonly bookings = new Register("first", (bookings: Deciding<"MealBooked">) =>
    byId(bookings).map((event) => mealBookingOf(event, this.bookingStatus(event.data.booking_id))),
  );
  /** Gains an entry with every ticket, so it is kept in place. */
  readonly printed: TillState["printed"] = Object.create(null);

  private readonly firstPrints = new Map<string, string>();
  private readonly bookingEnds = new Map<string, MealBookingStatus>();

  notePrint({ id, data }: StoreEvent<"TicketPrinted">): void {
    const first = this.firstPrints.get(data.ticket_id);
    if (first !== undefined && first < id) return;
    this.firstPrints.set(data.ticket_id, id);
    this.printed[data.ticket_id] = data.printer;
  }

  closeBooking(bookingId: string, how: MealBookingStatus): void {
    if (bookingRanks[how] <= bookingRanks[this.bookingStatus(bookingId)]) return;
    this.bookingEnds.set(bookingId, how);
    this.bookings.invalidate();
  }

  private bookingStatus(bookingId: string): MealBookingStatus {
    return this.bookingEnds.get(bookingId) ?? "booked";
  }
}

export function accountPostingOf({
  data,
  device_time,
  device,
  seq,
}: StoreEvent<"AccountPosted">): AccountPosting {
  const { posting_id, account, kind, amount, order_id, method, source } = data;
  return omitAbsent({
    id: posting_id,
    account,
    kind,
    amount,
    at: device_time,
    device,
    seq,
    order_id,
    method,
    source,
  });
}

function mealBookingOf(
  { data, device_time }: StoreEvent<"MealBooked">,
  status: MealBookingStatus,
): MealBooking {
  const { booking_id, resident, estate, date, daypart, option, service } = data;
  return { id: booking_id, resident, estate, date, daypart, option, service, status, at: device_time };
}

function availabilityFields(
  deciding: Deciding<"AvailabilitySet">,
): Pick<TillState, "unavailable" | "avail_marks"> {
  const marks = byKey(deciding);
  return {
    unavailable: marks.filter(([, { data }]) => !data.available).map(([code]) => code),
    avail_marks: Object.fromEntries(
      marks.map(
        ([
          ,
          {
            data: { code, ...mark },
            device_time,
          },
        ]) => [code, { ...mark, at: device_time }],
      ),
    ),
  };
}

function byKey<E>(deciding: ReadonlyMap<string, E>): [string, E][] {
  return [...deciding].sort(([a], [b]) => compareText(a, b));
}

function byId<E extends { id: string }>(deciding: ReadonlyMap<string, E>): E[] {
  return [...deciding.values()].sort(compareById);
}
