// The parts of the state that belong to no order: what is sold out, table locks, printed tickets,
// house-account postings and meal bookings.
import type { StoreEvent } from "../events/envelope.ts";
import { omitAbsent } from "../values/records.ts";
import { Register } from "./register.ts";
import { RowList } from "./row-list.ts";
import type {
  AccountPosting,
  AvailabilityMark,
  MealBooking,
  MealBookingStatus,
  TillState,
} from "./till-state.ts";

/**
 * One pair for each key, in the order of keys, as `Register` hands them to its view.
 */
type Deciding<T extends StoreEvent["type"]> = [key: string, event: StoreEvent<T>][];

/** A booking only ever moves up: one that was collected stays so, whatever arrives later. */
const bookingRanks: Record<MealBookingStatus, number> = { booked: 0, cancelled: 1, no_show: 2, collected: 3 };

/**
 * Each kind of fact has its own rule for several events about one key: the latest id decides
 * availability and locks, the first id decides postings, bookings and prints, and rank decides how
 * a booking ended.
 */
export class StoreFacts {
  readonly availability = new Register(availabilityFields);
  readonly locks = new Register((locks: Deciding<"TableLockTaken">) =>
    Object.fromEntries(locks.map(([table, { data }]) => [table, data])),
  );
  readonly postings = new RowList(accountPostingOf);
  /**
   * The row reads the status besides its event, so `closeBooking` has to have it remade.
   */
  readonly bookings = new RowList((event: StoreEvent<"MealBooked">) =>
    mealBookingOf(event, this.bookingStatus(event.data.booking_id)),
  );
  /** Gains an entry with every ticket, so it is kept in place. */
  readonly printed: TillState["printed"] = Object.create(null);

  /**
   * The id behind each entry of `printed`, which itself holds only the printer.
   */
  private readonly firstPrints = new Map<string, string>();
  /**
   * May hold the end of a booking whose own event has yet to arrive; the row picks it up when it
   * is made.
   */
  private readonly bookingEnds = new Map<string, MealBookingStatus>();

  notePrint({ id, data }: StoreEvent<"TicketPrinted">): void {
    const first = this.firstPrints.get(data.ticket_id);
    // The smallest id wins: after "B", an "A" replaces the printer and a "C" does nothing.
    if (first !== undefined && first < id) return;
    this.firstPrints.set(data.ticket_id, id);
    this.printed[data.ticket_id] = data.printer;
  }

  closeBooking(bookingId: string, how: MealBookingStatus): void {
    // A cancellation (1) after a collection (3) is dropped, and so is a repeat of the same status;
    // a collection after a cancellation counts.
    if (bookingRanks[how] <= bookingRanks[this.bookingStatus(bookingId)]) return;
    this.bookingEnds.set(bookingId, how);
    // Does nothing while the booking has no row.
    this.bookings.remake(bookingId);
  }

  private bookingStatus(bookingId: string): MealBookingStatus {
    return this.bookingEnds.get(bookingId) ?? "booked";
  }
}

function accountPostingOf({ data, device_time, device, seq }: StoreEvent<"AccountPosted">): AccountPosting {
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
  const { booking_id: id, resident, estate, date, daypart, option, service, price } = data;
  const meal = { resident, estate, date, daypart, option, service, price };
  return omitAbsent({ id, ...meal, status, at: device_time });
}

/**
 * An item that is on sale again leaves `unavailable` but keeps its mark.
 */
function availabilityFields(
  marks: Deciding<"AvailabilitySet">,
): Pick<TillState, "unavailable" | "avail_marks"> {
  return {
    unavailable: marks.filter(([, { data }]) => !data.available).map(([code]) => code),
    avail_marks: Object.fromEntries(marks.map(([code, event]) => [code, availabilityMarkOf(event)])),
  };
}

function availabilityMarkOf({ data, device_time }: StoreEvent<"AvailabilitySet">): AvailabilityMark {
  // The code is already the key of the mark, so it is left out.
  const { code: _code, ...mark } = data;
  return { ...mark, at: device_time };
}
