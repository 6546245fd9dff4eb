// What the store's log has recorded of money and stock: each record once, whichever till's log it came from.
import { type EventEnvelope, type EventType, isEventOf, isRecord, sumBy } from "#core";
import type { Restaurant } from "../../../demo/restaurant.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";

export type Books = Pick<Restaurant, "store">;

/** What tells one record from another that is alike. */
const recordIds = [
  "refund_id",
  "payment_id",
  "posting_id",
  "receipt_id",
  "waste_id",
  "transfer_id",
  "return_id",
  "move_id",
  "batch_id",
  "portion_id",
  "count_id",
  "punch_id",
];

function recordIdOf({ id, data }: EventEnvelope): string {
  const record = isRecord(data) ? recordIds.map((name) => data[name]).find(Boolean) : undefined;
  return typeof record === "string" ? record : id;
}

/** The latest first, whichever till's log they came from. */
export function latest<T extends EventType>({ store }: Books, type: T) {
  const events = store.log.flatMap((event) => (isEventOf(event, [type]) ? [event] : []));
  return events.sort((a, b) => (a.id < b.id ? 1 : -1));
}

/** A till whose agent died may have recorded the same again at the next one: the first record counts. */
export function recorded<T extends EventType>(books: Books, type: T) {
  return [...new Map(latest(books, type).map((event) => [recordIdOf(event), event])).values()].reverse();
}

const onePerPress = [
  "PaymentAdded",
  "PaymentRefunded",
  "CashMoved",
  "StockReceived",
  "StockWasted",
  "StockTransferred",
  "StockReturned",
  "StockMoved",
  "BatchMade",
  "StockPortioned",
] as const;

/** Those that the till itself has made. One press makes one of them at most. */
export const countRecords = (till: StandInAgent): number =>
  sumBy(onePerPress, (type) => recorded(till, type).filter(({ device }) => device === till.device).length);

/** What the till itself took off orders and off the kitchen's screens. */
export const countTakenAway = (till: StandInAgent): number =>
  sumBy(
    ["LineVoided", "OrderVoided", "DiscountRemoved", "TicketBumped"] as const,
    (type) => recorded(till, type).filter(({ device }) => device === till.device).length,
  );

/** The payments that tills have taken and can record again without a manager. */
export const takenAtTills = (books: Books): string[] =>
  recorded(books, "PaymentAdded").flatMap(({ data }) =>
    ["cash", "card", "qr"].includes(data.method) && !data.at_table ? data.payment_id : [],
  );

/** Each payment as it was really made: a manager may have put right how it was booked. */
export function paymentsAsMade(books: Books) {
  const corrections = latest(books, "TenderCorrected").reverse();
  const corrected = new Map(corrections.map(({ data }) => [data.payment_id, data.to]));
  return recorded(books, "PaymentAdded").map(({ data, ...event }) => ({
    ...event,
    data: { ...data, method: corrected.get(data.payment_id) ?? data.method },
  }));
}

/** What a till's drawer really holds: its float and the cash that went in and out since, in cents. */
export function cashInDrawer(books: Books, device: string): number {
  const shift = recorded(books, "ShiftOpened").findLast((event) => event.data.drawer === device);
  if (!shift) return 0;
  // A top-up is taken into the till's own drawer, also while another agent books it.
  const since = <
    E extends { device: string; device_time: number; data: { method?: string; drawer?: string } },
  >(
    events: E[],
  ) =>
    events.filter(
      (event) => (event.data.drawer || event.device) === device && event.device_time >= shift.device_time,
    );
  const cash = <E extends { data: { method?: string } }>(events: E[]) =>
    events.filter((event) => event.data.method === "cash");
  return (
    shift.data.float +
    sumBy(cash(since(paymentsAsMade(books))), ({ data }) => data.amount + (data.tip ?? 0)) +
    sumBy(cash(since(recorded(books, "AccountPosted"))), ({ data }) => data.amount) -
    sumBy(cash(since(recorded(books, "PaymentRefunded"))), ({ data }) => data.amount) +
    // Also from another till, while this one's agent was away.
    sumBy(
      recorded(books, "CashMoved").filter(({ data }) => data.shift_id === shift.data.shift_id),
      ({ data }) => (data.kind === "pay_in" ? data.amount : -data.amount),
    )
  );
}
