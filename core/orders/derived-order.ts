// One order as its events add up. Amounts are whole cents, VAT included; optional fields are absent
// when they would be empty, zero or false.
import type { Payload } from "../events/payloads.ts";
import type { DeliveryStatus, PaymentMethod } from "../events/vocabulary.ts";
import { hourMs } from "../formats/days.ts";

export type OrderStatus = "open" | "sent" | "paid" | "closed" | "voided";

export type OrderFlag =
  "over_refunded" | "duplicate_open" | "double_close" | "overpaid" | "cancelled_external" | "paid_after_void";

export type ExternalStatus = "unconfirmed" | "accepted" | "cancelled";

export type OrderOpening = Payload<"OrderOpened">;

export type OrderLine = Payload<"LineAdded"> & {
  override?: Omit<Payload<"PriceOverridden">, "order_id" | "line_id">;
  voided: boolean;
  sent: boolean;
  /** Sent, and not held back with its course. */
  fired: boolean;
};

export type OrderPaymentMethod = PaymentMethod | "account";

export type OrderPayment = Omit<Payload<"PaymentAdded">, "method"> & {
  method: OrderPaymentMethod;
  account?: string;
  tip_by?: string;
  corrected_from?: PaymentMethod;
};

export type OrderRefund = Omit<Payload<"PaymentRefunded">, "method"> & { method: OrderPaymentMethod };

/** A live discount with the cents that it takes off the order. */
export type DiscountView = Payload<"DiscountApplied"> & { amount: number };

export interface OrderServiceCharge {
  pct: number;
  amount: number;
  taxable: boolean;
  auto: boolean;
  by: string;
  approved_by?: string;
}

export interface OrderDelivery {
  status: DeliveryStatus;
  at: number;
  driver?: string;
  driver_name?: string;
  run_id?: string;
  proof?: "pin" | "photo";
  reason?: string;
}

export type IssuedVoucher = Pick<Payload<"VoucherIssued">, "code" | "line_id" | "amount" | "source">;

export interface DerivedOrder {
  id: string;
  number: number;
  business_day: string;
  opened: OrderOpening;
  opened_by_device: string;
  lines: OrderLine[];
  payments: OrderPayment[];
  refunds: OrderRefund[];
  subtotal: number;
  discounts: DiscountView[];
  discount_total: number;
  deal_savings: number;
  total: number;
  /** Payments less refunds. */
  paid: number;
  refunded: number;
  /** Negative when overpaid. */
  due: number;
  status: OrderStatus;
  flags: OrderFlag[];
  service_charge?: OrderServiceCharge;
  /** Somebody took it off, so it does not come back by itself. */
  service_charge_off?: true;
  corrections?: Payload<"TenderCorrected">[];
  platform_fee?: number;
  ext_status?: ExternalStatus;
  ext_reason?: string;
  delivery?: OrderDelivery;
  table?: string;
  covers?: number;
  server?: string;
  bill_printed_at?: number;
  cleared?: true;
  locked?: true;
  closed_at?: number;
  /** Whose receipt it is to print. */
  closed_by_device?: string;
  /** The trading day on which it was closed, voided or cancelled, when that is not its own. */
  closed_on?: string;
  merged_into?: string;
  merged_from?: string[];
  vouchers?: IssuedVoucher[];
  collected_at?: number;
  kitchen?: { sent_at: number; ready_at?: number };
}

/** Closed or voided. An order that was merged into another counts as closed. */
export function isFinished(order: Pick<DerivedOrder, "status">): boolean {
  return order.status === "closed" || order.status === "voided";
}

/**
 * By whichever channel sent it. Only the delivery platforms' orders have an `ext_status`, so this is what every
 * list and ticket goes by.
 */
export function isCancelledByChannel(order: Pick<DerivedOrder, "flags">): boolean {
  return order.flags.includes("cancelled_external");
}

/**
 * What holds up clearing a table or dispatching a delivery. A finished or prepaid order's refunds are not owed
 * again; on any other order they are.
 */
export function dueApartFromRefunds(
  order: Pick<DerivedOrder, "due" | "refunded" | "status" | "opened">,
): number {
  const settled = isFinished(order) || order.opened.payment_flow === "prepaid";
  return settled ? order.due - order.refunded : order.due;
}

/** The customer has all of their money back, and pays no more: there is nothing left to make or to bring. */
export function isRefundedInFull(
  order: Pick<DerivedOrder, "paid" | "due" | "refunded" | "status" | "opened">,
): boolean {
  return order.refunded > 0 && order.paid <= 0 && dueApartFromRefunds(order) <= 0;
}

/** What is promised for later than that was chosen, and not counted from the moment of the order. */
const longestQuoteMs = 2 * hourMs;

/** Whether somebody had chosen a time by then for which it was too early to cook. */
export function isLongBefore(at: number, { promised_at = 0 }: Pick<OrderOpening, "promised_at">): boolean {
  return promised_at - at >= longestQuoteMs;
}

/** Guests who sit and may order more: paying does not end the order. */
export function isTabOrder({ opened }: Pick<DerivedOrder, "opened">): boolean {
  return opened.channel === "table" || opened.channel === "bar";
}

/** Its table, or the name of its tab. */
export function tableOf(order: Pick<DerivedOrder, "table" | "opened">): string {
  return order.table ?? order.opened.table ?? "";
}

/** Its `table` is the name on the tab. */
export function isBarTab({ opened }: Pick<DerivedOrder, "opened">): boolean {
  return opened.channel === "bar";
}

/**
 * Tills out of touch can both open an order at one table. The latest day's counts as the table's, and of that day's the
 * one that goes first by its id: so every till names the same, whichever it heard of first.
 */
export function firstAtTable(order: DerivedOrder, found: DerivedOrder | undefined): DerivedOrder {
  if (found?.business_day === order.business_day) return found.id < order.id ? found : order;
  return found && found.business_day > order.business_day ? found : order;
}
