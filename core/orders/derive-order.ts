// One order's events added up. Nothing here refuses: what does not fit together is shown as a flag.
import type { StoreEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { dealSavings } from "../menu/deals.ts";
import { allocateDiscounts } from "../menu/discounts.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent } from "../values/records.ts";
import { splitMoney } from "./cancelled-money.ts";
import { deriveLines } from "./derive-lines.ts";
import {
  derivePayments,
  deriveRefunds,
  isOverRefunded,
  prepaidBalance,
  sumAmounts,
} from "./derive-payments.ts";
import { deriveTickets, type Pass } from "./derive-tickets.ts";
import type { DerivedOrder, OrderFlag, OrderLine, OrderServiceCharge, OrderStatus } from "./derived-order.ts";
import type { KitchenTicket } from "./kitchen-ticket.ts";
import { type Merges, mergesInto } from "./merges.ts";
import {
  deliveryState,
  externalStatus,
  isOpenedTwice,
  issuedVouchers,
  openingWithCustomer,
  orderPlace,
  platformCancellation,
} from "./order-details.ts";
import { earliestTime, firstPer, latest, type OrderHistory } from "./order-history.ts";
import { lineValue, liveLines, serviceChargeAmount } from "./order-lines.ts";

type Open = StoreEvent<"OrderOpened">;

export interface Derivation {
  order: DerivedOrder;
  tickets: readonly KitchenTicket[];
}

/** `history` holds the events of the orders merged into this one too. None until the order is opened. */
export function deriveOrder(history: OrderHistory, merges: Merges, pass: Pass): Derivation | undefined {
  // Later openings do not replace this one: the id, number, trading day and device of the result
  // come from the first.
  const open = history.OrderOpened?.[0];
  if (!open) return undefined;
  const order = emptyOrder(open);
  const merge = merges.get(order.id);
  // An order merged into another gets no lines and a total of 0, since addTotals does not run for
  // it. Only the cancelled share of its money is added: a payment of 500 in that share, with no
  // refund, gives paid 500 and due -500.
  if (merge) {
    addMoney(order, splitMoney(history).cancelled);
    const place = orderPlace(history, open.data);
    return { order: { ...order, status: "closed", merged_into: merge.data.order_id, ...place }, tickets: [] };
  }

  const traced = deriveLines(history, merges);
  order.opened = openingWithCustomer(history, open.data);
  order.lines = traced.map(({ line }) => line);
  // The steps depend on each other. addMoney needs the total for due and for the prepaid balance,
  // the status and flags compare both sums, and deriveTickets reads the delivery state and
  // external status that addDetails sets.
  addTotals(order, history);
  const prepaid = addMoney(order, history);
  // Taking the prepaid balance off leaves the money that was recorded. A prepaid order of 5000
  // without any payment event has paid 5000 but passes 0 here, so it does not become "paid" by
  // itself.
  order.status = statusOf(order, history, order.paid - prepaid);
  order.flags = flagsOf(order, history, order.paid - prepaid);
  addDetails(order, history, merges);
  if (history.OrderVoided) return { order, tickets: [] };

  const { tickets, kitchen } = deriveTickets(order, open.data, traced, history, pass);
  if (kitchen) order.kitchen = kitchen;
  if (hasMoreToFetch(history, tickets)) delete order.collected_at;
  return { order, tickets };
}

/** Its guest orders more after fetching it, and is called for that too. */
function hasMoreToFetch(history: OrderHistory, tickets: readonly KitchenTicket[]): boolean {
  // A ticket_id begins with the id of its send or fire, so comparing it as text with the id of the
  // last collection tells which came later. This relies on ids that sort in the order of the
  // events. A ticket on which every line is voided does not count.
  const collected = latest(history.OrderCollected)?.id;
  return (
    collected !== undefined &&
    tickets.some(({ ticket_id, lines }) => ticket_id > collected && lines.some(({ voided }) => !voided))
  );
}

function emptyOrder(open: Open): DerivedOrder {
  return {
    id: open.data.order_id,
    number: open.data.number,
    business_day: open.business_day,
    opened: open.data,
    opened_by_device: open.device,
    lines: [],
    payments: [],
    refunds: [],
    subtotal: 0,
    discounts: [],
    discount_total: 0,
    deal_savings: 0,
    total: 0,
    paid: 0,
    refunded: 0,
    due: 0,
    status: "open",
    flags: [],
  };
}

function addTotals(order: DerivedOrder, history: OrderHistory): void {
  order.subtotal = sumBy(liveLines(order), lineValue);
  order.deal_savings = dealSavings(order.lines);
  if (history.DiscountApplied) {
    // A removal counts by id wherever it stands in the history. With no removals the set is simply
    // empty.
    const removed = new Set(history.DiscountRemoved?.map(({ data }) => data.discount_id));
    const live = firstPer(history.DiscountApplied, "discount_id")
      .map(({ data }) => data)
      .filter(({ discount_id }) => !removed.has(discount_id));
    const { views, total } = allocateDiscounts(order.lines, live);
    order.discounts = views;
    order.discount_total = total;
  }
  const setting = latest(history.ServiceChargeSet)?.data;
  const charge = serviceCharge(order, setting);
  // A pct of 0 gives no charge. The order is marked as having it switched off only if that setting
  // was not automatic.
  if (charge) order.service_charge = charge;
  else if (setting && !setting.auto) order.service_charge_off = true;
  order.total = order.subtotal - order.discount_total + (charge?.amount ?? 0);
}

function serviceCharge(
  order: DerivedOrder,
  setting: Payload<"ServiceChargeSet"> | undefined,
): OrderServiceCharge | undefined {
  if (!setting?.pct) return undefined;
  const { pct, taxable, auto, by, approved_by } = setting;
  return omitAbsent({ pct, amount: serviceChargeAmount(order, pct), taxable, auto, by, approved_by });
}

/** Returns the prepaid balance: it counts as paid, though no payment was recorded for it. */
function addMoney(order: DerivedOrder, history: OrderHistory): number {
  order.payments = derivePayments(history, order.id);
  order.refunds = deriveRefunds(history, order.id);
  // The balance looks at payments and not at refunds. With a total of 5000 and 2000 paid online,
  // 3000 is pushed as a further payment; if 1000 was refunded, paid is 4000 and due is 1000.
  const prepaid = prepaidBalance(order.opened, order.payments, order.total);
  if (prepaid) order.payments.push(prepaid);
  order.refunded = sumAmounts(order.refunds);
  order.paid = sumAmounts(order.payments) - order.refunded;
  order.due = order.total - order.paid;
  return prepaid?.amount ?? 0;
}

function statusOf(order: DerivedOrder, history: OrderHistory, recordedPaid: number): OrderStatus {
  // The first match wins: a void or a platform's cancellation outranks a close, and a close
  // outranks the payments.
  if (history.OrderVoided || platformCancellation(history)) return "voided";
  if (history.OrderClosed) return "closed";
  // Refunds are already taken off, so 5000 taken and 1000 given back on a total of 5000 is not
  // "paid". Without the check on the total, an order with no lines yet would be paid at once.
  if (order.total > 0 && recordedPaid >= order.total) return "paid";
  return order.lines.some((line) => line.sent && !line.voided) ? "sent" : "open";
}

function flagsOf(order: DerivedOrder, history: OrderHistory, recordedPaid: number): OrderFlag[] {
  const flags: OrderFlag[] = [];
  if (isOverRefunded(order.payments, order.refunds)) flags.push("over_refunded");
  if (isOpenedTwice(history, order.opened)) flags.push("duplicate_open");
  if ((history.OrderClosed?.length ?? 0) > 1) flags.push("double_close");
  if (order.paid > order.total && order.total >= 0 && order.payments.length > 0) flags.push("overpaid");
  if (platformCancellation(history)) flags.push("cancelled_external");
  // A prepaid balance alone does not raise this flag, and giving back all that was recorded clears
  // it.
  if (history.OrderVoided && recordedPaid > 0) flags.push("paid_after_void");
  return flags;
}

function addDetails(order: DerivedOrder, history: OrderHistory, merges: Merges): void {
  if (history.TenderCorrected) {
    order.corrections = firstPer(history.TenderCorrected, "correction_id").map(({ data }) => data);
  }
  const platformFee = sumBy(order.lines, platformFeeOf);
  if (platformFee) order.platform_fee = platformFee;
  const status = externalStatus(history, order.opened);
  if (status) order.ext_status = status;
  const reason = platformCancellation(history)?.reason;
  if (reason) order.ext_reason = reason;
  const delivery = deliveryState(history);
  if (delivery) order.delivery = delivery;
  Object.assign(order, orderPlace(history, order.opened));
  if (history.OrderClosed) {
    // When there are several closes, the time is that of the earliest but the device is that of
    // the latest.
    order.closed_at = earliestTime(history.OrderClosed);
    order.closed_by_device = latest(history.OrderClosed)?.device;
  }
  const closed_on = lastDayOf(history);
  // Left out while the order has not ended, and when it ended on the trading day it was opened on.
  if (closed_on && closed_on !== order.business_day) order.closed_on = closed_on;
  const mergedFrom = mergesInto(order.id, merges).map(({ data }) => data.from_order_id);
  if (mergedFrom.length > 0) order.merged_from = mergedFrom;
  if (history.VoucherIssued) order.vouchers = issuedVouchers(history);
  if (history.OrderCollected) order.collected_at = earliestTime(history.OrderCollected);
}

/** The last trading day on which it was closed, voided or cancelled. Before that, "". */
function lastDayOf({ OrderClosed = [], OrderVoided = [], AggregatorStatusSet = [] }: OrderHistory): string {
  const cancelled = AggregatorStatusSet.filter(({ data }) => data.status === "cancelled");
  // Days are compared as text, which needs a year-first form of fixed width. The empty start value
  // sorts before any day.
  return [...OrderClosed, ...OrderVoided, ...cancelled].reduce(
    (last, { business_day }) => (business_day > last ? business_day : last),
    "",
  );
}

function platformFeeOf(line: OrderLine): number {
  // The fee is per unit: 150 on a line with qty 2 adds 300.
  return line.voided ? 0 : (line.platform_fee ?? 0) * line.qty;
}
