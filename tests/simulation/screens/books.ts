// What a restaurant holds once the day is closed, worked out from the log, the terminals and the kitchen, and
// compared with what the system says.
import { deepStrictEqual, ok } from "node:assert/strict";
import {
  type DerivedOrder,
  dueApartFromRefunds,
  type EventEnvelope,
  type EventType,
  isEventOf,
  isFinished,
  isRecord,
  lineValue,
  liveLines,
  sumBy,
} from "#core";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import type { Restaurant } from "../../../demo/restaurant.ts";
import { type OlderVoucher, vouchers } from "../../../demo/store/customers.ts";

type Books = Pick<Restaurant, "store">;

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
  "count_id",
];

function recordIdOf({ id, data }: EventEnvelope): string {
  const record = isRecord(data) ? recordIds.map((name) => data[name]).find(Boolean) : undefined;
  return typeof record === "string" ? record : id;
}

/** The latest first, whichever till's log they came from. */
function latest<T extends EventType>({ store }: Books, type: T) {
  const events = store.log.flatMap((event) => (isEventOf(event, [type]) ? [event] : []));
  return events.sort((a, b) => (a.id < b.id ? 1 : -1));
}

/** A till whose agent died may have recorded the same again at the next one: the first record counts. */
function recorded<T extends EventType>(books: Books, type: T) {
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
] as const;

/** One press makes one of them at most. */
export const countRecords = (books: Books): number =>
  sumBy(onePerPress, (type) => recorded(books, type).length);

/** The payments that tills have taken and can record again without a manager. */
export const takenAtTills = (books: Books): string[] =>
  recorded(books, "PaymentAdded").flatMap(({ data }) =>
    ["cash", "card", "qr"].includes(data.method) && !data.at_table ? data.payment_id : [],
  );

/** Each payment as it was really made: a manager may have put right how it was booked. */
function paymentsAsMade(books: Books) {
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

const titleOf = ({ number, opened }: DerivedOrder) => `#${number} (${opened.channel})`;

function takenOff({ discount_total, lines }: DerivedOrder): number {
  return (
    discount_total +
    sumBy(
      lines.filter(({ voided }) => voided),
      lineValue,
    )
  );
}

function checkOrders(restaurant: Restaurant): void {
  const { orders, quarantined, tickets } = restaurant.store.state();
  deepStrictEqual(quarantined, [], "An event is in quarantine");
  const sent = recorded(restaurant, "OrderSent").flatMap(({ data }) => data.line_ids);
  for (const order of Object.values(orders)) {
    ok(isFinished(order), `${titleOf(order)} is still open`);
    if (order.status === "voided" || order.merged_into) continue;
    ok(dueApartFromRefunds(order) <= 0, `${titleOf(order)} was closed with ${order.due} due`);
    // Guests who never heard what a dying till took off their bill have paid that too, and a manager is told.
    ok(order.paid - order.total <= takenOff(order), `${titleOf(order)} was paid twice`);
    for (const { item, line_id } of liveLines(order)) {
      ok(sent.includes(line_id), `${titleOf(order)}: ${item.name} was not sent to the kitchen`);
      const stations = tickets.flatMap(({ station, lines }) =>
        lines.flatMap((line) => (line.line_id === line_id ? `${station} ${line.slot}` : [])),
      );
      ok(stations.length > 0 || item.stations.length === 0, `${titleOf(order)}: no station has ${item.name}`);
      deepStrictEqual(stations, [...new Set(stations)], `${titleOf(order)}: ${item.name} is made twice`);
    }
  }
}

function checkCards(restaurant: Restaurant, terminals: CardTerminal[]): void {
  const taken = terminals
    .flatMap((terminal) => terminal.transactions())
    .filter(({ state }) => state === "approved")
    .map(({ terminal_ref, amount, kind }) => `${kind} ${terminal_ref} ${amount}`);
  const refs = (kind: string, events: { data: { terminal_ref?: string; amount: number } }[]) =>
    events.flatMap(({ data }) =>
      data.terminal_ref?.startsWith("T-C-") ? [`${kind} ${data.terminal_ref} ${data.amount}`] : [],
    );
  const booked = [
    ...refs("sale", recorded(restaurant, "PaymentAdded")),
    ...refs("refund", recorded(restaurant, "PaymentRefunded")),
  ];
  deepStrictEqual(booked.toSorted(), taken.toSorted(), "The terminals' money is not what the books say");
}

/** A refund has a slip of its own, and so has what a guest pays by phone. */
function checkReceipts({ store, printer, tills }: Restaurant, opening: number): void {
  const slips = printer.printed.filter((slip) => slip.includes("TAX INVOICE"));
  for (const order of Object.values(store.state().orders)) {
    const { id, number, payments, refunds, closed_at = 0 } = order;
    const printed = slips.filter((slip) => slip.includes(`Order #${number}\n`)).length;
    const isOwed = closed_at >= opening && payments.some(({ method }) => method !== "aggregator");
    ok(printed > 0 || !isOwed, `${titleOf(order)} has no receipt`);
    // An agent that died may have printed one, which the next cannot know.
    const asked = tills.filter((till) =>
      till.commands("printReceipt").some(({ order_id }) => order_id === id),
    );
    const others = refunds.length + payments.filter(({ at_table }) => at_table).length;
    ok(printed <= Math.max(1, asked.length) + others, `${titleOf(order)} has ${printed} receipts`);
  }
}

/** Nobody sends a part of a delivery here, and other quantities are the dice's: what comes twice was recorded twice. */
function checkMovements(restaurant: Restaurant): void {
  const moved = [
    ...recorded(restaurant, "StockReceived").flatMap(({ data }) => data.po_id ?? []),
    ...(["StockWasted", "StockTransferred", "StockReturned", "StockMoved", "StockCounted"] as const).flatMap(
      (type) =>
        recorded(restaurant, type).map(
          ({ data }) => `${type} ${data.lines.map(({ qty }) => qty).join(" and ")}`,
        ),
    ),
    ...recorded(restaurant, "CashMoved").map(({ data }) => `${data.kind} ${data.amount}`),
    ...recorded(restaurant, "AccountPosted").flatMap(({ data }) =>
      data.kind === "payment" ? `paid into ${data.name} ${data.amount}` : [],
    ),
  ];
  deepStrictEqual(moved, [...new Set(moved)], "Something was moved twice");
  // The last of them was on a form as the day was closed over it.
  ok(recorded(restaurant, "StockWasted").length > 0, "What was written off is not in the books");
}

function checkVouchers(restaurant: Restaurant): void {
  const orders = Object.values(restaurant.store.state().orders).filter(
    ({ status, merged_into }) => status !== "voided" && !merged_into,
  );
  /** In cents; a promotion or a reward serves once. */
  const left = new Map<string, number>();
  for (const { code, value, ...voucher } of Object.values<OlderVoucher>(vouchers))
    left.set(code, voucher.kind === "gift" ? value - (voucher.spent ?? 0) : 1);
  for (const order of orders) {
    const { vouchers: issued = [] } = order;
    const sold = liveLines(order).filter(({ item }) => item.gift);
    ok(
      issued.length === sold.length,
      `${titleOf(order)}: ${issued.length} codes for ${sold.length} vouchers`,
    );
    for (const { code, amount } of issued) left.set(code, amount);
  }
  const take = (code: string | undefined, amount: number) =>
    code && left.set(code, (left.get(code) ?? 0) - amount);
  for (const { discounts, payments, refunds } of orders) {
    for (const { voucher } of discounts) take(voucher, 1);
    for (const { voucher, payment_id, amount } of payments) {
      const back = refunds.filter(
        (refund) => refund.method === "voucher" && refund.payment_id === payment_id,
      );
      take(voucher, amount - sumBy(back, (refund) => refund.amount));
    }
  }
  for (const [code, amount] of left) ok(amount >= 0, `The voucher ${code} was spent twice`);
}

/** Nobody can start work twice, or stop before they have started. */
function checkHours(restaurant: Restaurant): void {
  const atWork = new Set<string>();
  for (const { data } of recorded(restaurant, "StaffClocked")) {
    if (data.kind !== "in" && data.kind !== "out") continue;
    ok(atWork.has(data.staff) === (data.kind === "out"), `${data.name} was clocked ${data.kind} twice`);
    if (data.kind === "in") atWork.add(data.staff);
    else atWork.delete(data.staff);
  }
  deepStrictEqual([...atWork], [], "Somebody is still on the clock");
}

const smallestCoin = 10;

function checkDay(restaurant: Restaurant): void {
  const { cash } = restaurant.store.state();
  deepStrictEqual(cash?.open, [], "A drawer was not cashed up");
  for (const { drawer, z } of cash?.closed ?? [])
    ok(z && Math.abs(z.variance) < smallestCoin, `${drawer} does not balance: ${z?.variance}`);
  const [closed, ...again] = recorded(restaurant, "DayClosed");
  ok(closed && again.length === 0, `The day was closed ${again.length + (closed ? 1 : 0)} times`);

  const moved: Record<string, number> = {};
  for (const { data } of paymentsAsMade(restaurant))
    moved[data.method] = (moved[data.method] ?? 0) + data.amount;
  for (const { data } of recorded(restaurant, "PaymentRefunded"))
    moved[data.method] = (moved[data.method] ?? 0) - data.amount;
  const tenders = { ...Object(closed.data.totals).tenders };
  for (const method of ["cash", "card", "qr"])
    deepStrictEqual(tenders[method], moved[method], `The flash is wrong about ${method}`);
}

export function audit(restaurant: Restaurant, terminals: CardTerminal[], opening: number): void {
  checkOrders(restaurant);
  checkCards(restaurant, terminals);
  checkReceipts(restaurant, opening);
  checkMovements(restaurant);
  checkVouchers(restaurant);
  checkHours(restaurant);
  checkDay(restaurant);
}
