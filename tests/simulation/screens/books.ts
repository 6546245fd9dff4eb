// What a restaurant holds once the day is closed, worked out from the log, the terminals and the kitchen, and
// compared with what the system says.
import { deepStrictEqual, ok } from "node:assert/strict";
import {
  type DerivedOrder,
  dueApartFromRefunds,
  type EventEnvelope,
  isFinished,
  lineValue,
  liveLines,
  orderDuty,
  payableAmount,
  sumBy,
  totalWith,
} from "#core";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import type { Restaurant } from "../../../demo/restaurant.ts";
import { type OlderVoucher, vouchers } from "../../../demo/store/customers.ts";
import { type Books, paymentsAsMade, recorded } from "./records.ts";
import { checkStock } from "./stock-book.ts";

const titleOf = ({ number, opened }: DerivedOrder) => `#${number} (${opened.channel})`;

type Recorded = Pick<EventEnvelope, "id" | "device">;

function discountsGiven(
  books: Books,
  { discounts }: DerivedOrder,
  counts: (event: Recorded) => boolean,
): number {
  const ids = recorded(books, "DiscountApplied").flatMap((event) =>
    counts(event) ? event.data.discount_id : [],
  );
  return sumBy(
    discounts.filter(({ discount_id }) => ids.includes(discount_id)),
    ({ amount }) => amount,
  );
}

/** The till that closed the order may not have known of it, and taken the money for it too. */
function takenOffElsewhere(books: Books, order: DerivedOrder): number {
  return discountsGiven(books, order, ({ device }) => device !== order.closed_by_device);
}

/** After a payment, or by another device than took it: whoever paid may not have known of it. */
function takenOffUnseen(books: Books, order: DerivedOrder): number {
  const ids = order.payments.map(({ payment_id }) => payment_id);
  const payments = [
    ...recorded(books, "PaymentAdded").filter(({ data }) => ids.includes(data.payment_id)),
    ...recorded(books, "AccountPosted").filter(({ data }) => ids.includes(data.posting_id)),
  ];
  const isUnseen = (event: Recorded) =>
    payments.some(({ id, device }) => device !== event.device || id < event.id);
  const voids = recorded(books, "LineVoided").flatMap((event) => (isUnseen(event) ? event.data.line_id : []));
  const voided = order.lines.filter(({ line_id }) => voids.includes(line_id));
  return discountsGiven(books, order, isUnseen) + sumBy(voided, lineValue);
}

/**
 * On a card of which only its own terminal knew as the bill was paid elsewhere, or in an app, of which the till only hears
 * afterwards. It is booked, and a manager is told.
 */
function chargedUnseen(books: Books, { id }: DerivedOrder): number {
  const ofOrder = ({ data }: { data: { order_id?: string } }) => data.order_id === id;
  const payments = recorded(books, "PaymentAdded").filter(ofOrder);
  const charges = recorded(books, "AccountPosted").filter(ofOrder);
  const cards = payments.filter(({ data }) => data.terminal_ref?.startsWith("T-C-"));
  const unseen = cards.filter(
    (card) =>
      payments.some(({ data }) => data.at_table) ||
      [...payments, ...charges].some(({ device }) => device !== card.device),
  );
  const references = payments.map(({ data }) => data.terminal_ref);
  // What is there twice is the tills' own fault.
  const byApp = payments.filter(
    ({ data }) =>
      data.method === "qr" &&
      references.indexOf(data.terminal_ref) === references.lastIndexOf(data.terminal_ref),
  );
  return sumBy([...unseen, ...byApp], ({ data }) => data.amount);
}

const moneyCommands = ["addPayment", "startCardPayment", "chargeAccount", "redeemVoucher"];

/** A colleague who takes money on a screen of their own, which nobody plays here, would see to the rest there. */
const isPaidHere = ({ tills }: Restaurant, { id, payments }: DerivedOrder): boolean =>
  payments.some(({ at_table }) => at_table) ||
  tills.some((till) =>
    moneyCommands.some((name) => till.commands(name).some(({ order_id }) => order_id === id)),
  );

/** What guests have paid for is made, and nobody asks them for it again. `saidPaid`: what each order came to then. */
export function checkGuests(restaurant: Restaurant, saidPaid: ReadonlyMap<string, number>): void {
  for (const order of Object.values(restaurant.store.state().orders)) {
    if (isFinished(order)) continue;
    const isUnsent = orderDuty(order) === "send" && isPaidHere(restaurant, order);
    ok(!isUnsent, `${titleOf(order)} was paid for and never sent to the kitchen`);
    const isAskedAgain = order.total <= (saidPaid.get(order.id) ?? 0) && dueApartFromRefunds(order) > 0;
    ok(!isAskedAgain, `${titleOf(order)} was paid, and is asked to pay again`);
  }
}

function checkOrders(restaurant: Restaurant): void {
  const { orders, quarantined, tickets } = restaurant.store.state();
  deepStrictEqual(quarantined, [], "An event is in quarantine");
  const sent = recorded(restaurant, "OrderSent").flatMap(({ data }) => data.line_ids);
  for (const order of Object.values(orders)) {
    ok(isFinished(order), `${titleOf(order)} is still open`);
    if (order.status === "voided" || order.merged_into) continue;
    ok(payableAmount(order) === 0, `${titleOf(order)} was closed with ${order.due} due`);
    // Guests who never heard what a dying till took off their bill have paid that too, and a manager is told.
    const excusable = takenOffUnseen(restaurant, order) + chargedUnseen(restaurant, order);
    ok(order.paid - order.total <= excusable, `${titleOf(order)} was paid twice`);
    // What a till out of touch has put on it since is on nobody's bill, or stands for food that the kitchen has had.
    const unsent = liveLines(order).filter(({ line_id }) => !sent.includes(line_id));
    const replaced = order.lines.filter(({ line_id, voided }) => voided && sent.includes(line_id));
    const excused = sumBy(replaced, lineValue) + takenOffElsewhere(restaurant, order);
    const worth =
      order.total - totalWith(order, { lines: order.lines.filter((line) => !unsent.includes(line)) });
    const isUnpaid = worth <= Math.max(0, dueApartFromRefunds(order)) + excused;
    ok(isUnpaid, `${titleOf(order)}: ${unsent[0]?.item.name} was paid for, and not sent to the kitchen`);
    for (const { item, line_id } of liveLines(order)) {
      if (!sent.includes(line_id)) continue;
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
function checkReceipts(restaurant: Restaurant, opening: number): void {
  const { store, printer, tills } = restaurant;
  const slips = printer.printed.filter((slip) => slip.includes("TAX INVOICE"));
  for (const order of Object.values(store.state().orders)) {
    const { id, number, payments, refunds, closed_at = 0 } = order;
    const printed = slips.filter((slip) => slip.includes(`Order #${number}\n`)).length;
    const isOwed = closed_at >= opening && payments.some(({ method }) => method !== "aggregator");
    ok(printed > 0 || !isOwed || !isPaidHere(restaurant, order), `${titleOf(order)} has no receipt`);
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
    ...recorded(restaurant, "StockPortioned").map(({ data }) => `cut ${data.qty}`),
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

/** Nobody can start work twice, or stop before they have started: only two tills out of touch may both record it. */
function checkHours(restaurant: Restaurant): void {
  const latest = new Map<string, { kind: string; device?: string }>();
  for (const { data, device } of recorded(restaurant, "StaffClocked")) {
    const { staff, name, kind } = data;
    if (kind !== "in" && kind !== "out") continue;
    const before = latest.get(staff) ?? { kind: "out", device };
    ok(before.kind !== kind || before.device !== device, `${name} was clocked ${kind} twice`);
    latest.set(staff, { kind, device });
  }
  deepStrictEqual(restaurant.store.state().attendance?.on, [], "Somebody is still on the clock");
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
  checkStock(restaurant);
  checkVouchers(restaurant);
  checkHours(restaurant);
  checkDay(restaurant);
}
