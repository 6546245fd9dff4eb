// What a restaurant holds once the day is closed, worked out from the log, the terminals and the kitchen, and
// compared with what the system says.
import { deepStrictEqual, ok } from "node:assert/strict";
import {
  type DerivedOrder,
  dueApartFromRefunds,
  type EventType,
  isEventOf,
  isFinished,
  liveLines,
  sumBy,
} from "#core";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import type { Restaurant } from "../../../demo/restaurant.ts";

function recorded<T extends EventType>({ store }: Restaurant, type: T) {
  return store.log.flatMap((event) => (isEventOf(event, [type]) ? [event] : []));
}

/** What a till's drawer really holds: its float and the cash that went in and out since, in cents. */
export function cashInDrawer(restaurant: Restaurant, device: string): number {
  const shift = recorded(restaurant, "ShiftOpened").findLast((event) => event.data.drawer === device);
  if (!shift) return 0;
  const since = <E extends { device: string; device_time: number }>(events: E[]) =>
    events.filter((event) => event.device === device && event.device_time >= shift.device_time);
  const cash = <E extends { data: { method: string } }>(events: E[]) =>
    events.filter((event) => event.data.method === "cash");
  return (
    shift.data.float +
    sumBy(cash(since(recorded(restaurant, "PaymentAdded"))), ({ data }) => data.amount + (data.tip ?? 0)) -
    sumBy(cash(since(recorded(restaurant, "PaymentRefunded"))), ({ data }) => data.amount) +
    sumBy(since(recorded(restaurant, "CashMoved")), ({ data }) =>
      data.kind === "pay_in" ? data.amount : -data.amount,
    )
  );
}

const titleOf = ({ number, opened }: DerivedOrder) => `#${number} (${opened.channel})`;

function checkOrders(restaurant: Restaurant): void {
  const { orders, quarantined } = restaurant.store.state();
  deepStrictEqual(quarantined, [], "An event is in quarantine");
  const sent = recorded(restaurant, "OrderSent").flatMap(({ data }) => data.line_ids);
  for (const order of Object.values(orders)) {
    ok(isFinished(order), `${titleOf(order)} is still open`);
    if (order.status === "voided" || order.merged_into) continue;
    ok(dueApartFromRefunds(order) <= 0, `${titleOf(order)} was closed with ${order.due} due`);
    ok(!order.flags.includes("overpaid"), `${titleOf(order)} was paid twice`);
    for (const { line_id } of liveLines(order)) {
      const times = sent.filter((id) => id === line_id).length;
      ok(times === 1, `${titleOf(order)}: a line was sent to the kitchen ${times} times`);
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

/** Nobody sends a part of a delivery here, so what comes twice was recorded twice. */
function checkStock(restaurant: Restaurant): void {
  const receipts = new Map(
    recorded(restaurant, "StockReceived").map(({ data }) => [data.receipt_id, data.po_id]),
  );
  const orders = [...receipts.values()].filter(Boolean);
  deepStrictEqual(orders, [...new Set(orders)], "A delivery was taken in twice");
}

function checkDay(restaurant: Restaurant): void {
  const { cash } = restaurant.store.state();
  deepStrictEqual(cash?.open, [], "A drawer was not cashed up");
  for (const { drawer, z } of cash?.closed ?? [])
    deepStrictEqual(z?.variance, 0, `${drawer} does not balance`);
  const [closed, ...again] = recorded(restaurant, "DayClosed");
  ok(closed && again.length === 0, `The day was closed ${again.length + (closed ? 1 : 0)} times`);

  const moved: Record<string, number> = {};
  for (const { data } of recorded(restaurant, "PaymentAdded"))
    moved[data.method] = (moved[data.method] ?? 0) + data.amount;
  for (const { data } of recorded(restaurant, "PaymentRefunded"))
    moved[data.method] = (moved[data.method] ?? 0) - data.amount;
  const tenders = { ...Object(closed.data.totals).tenders };
  for (const method of ["cash", "card", "qr"])
    deepStrictEqual(tenders[method], moved[method], `The flash is wrong about ${method}`);
}

export function audit(restaurant: Restaurant, terminals: CardTerminal[]): void {
  checkOrders(restaurant);
  checkCards(restaurant, terminals);
  checkStock(restaurant);
  checkDay(restaurant);
}
