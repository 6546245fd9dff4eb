// The money that each drawer took and paid back. As in the orders, a payment or a refund counts once however often
// it was recorded, on whichever bills.
import type { EventDraft, StoreEvent } from "../events/envelope.ts";
import type { MoneylessEventType } from "../events/payloads.ts";
import { type Amendment, amendedPayment } from "../orders/amended-payment.ts";
import { addToHistory, type OrderHistory } from "../orders/order-history.ts";
import { entryOf } from "../values/collections.ts";
import { type Timed, Timeline } from "../values/timeline.ts";

export interface CashRefund extends Timed {
  readonly drawer: string;
  readonly method: string;
  readonly amount: number;
}

export interface CashPayment extends CashRefund {
  readonly tip: number;
  readonly order: string;
  readonly id: string;
  /** Money paid into a house account, which belongs to no order and is never tipped. */
  readonly onAccount: boolean;
}

/** A span of one drawer's time, both ends included. */
export interface DrawerWindow {
  readonly drawer: string;
  readonly from: number;
  readonly until: number;
}

/** The drawer that an event opens or moves money in, where its time says in which shift. */
export function drawerOf(event: EventDraft | StoreEvent, device: string): string | undefined {
  switch (event.type) {
    case "ShiftOpened":
      return event.data.drawer;
    case "AccountPosted":
      return event.data.drawer || device;
    case "PaymentAdded":
    case "PaymentRefunded":
      return device;
    // They count in the drawer of their payment, and at its time.
    case "TipEntered":
    case "TenderCorrected":
      return undefined;
    default:
      event.type satisfies MoneylessEventType;
  }
}

const paidAtTable = "online";

export function isCash(method: string): boolean {
  return method === "cash";
}

export function orderPayment({ id, device, device_time, data }: StoreEvent<"PaymentAdded">): CashPayment {
  return {
    t: device_time,
    event: id,
    drawer: device,
    method: data.at_table ? paidAtTable : data.method,
    amount: data.amount,
    tip: data.tip ?? 0,
    order: data.order_id,
    id: data.payment_id,
    onAccount: false,
  };
}

export function accountPayment({
  id,
  device,
  device_time,
  data,
}: StoreEvent<"AccountPosted">): CashPayment | undefined {
  if (data.kind !== "payment" || !data.method) return undefined;
  return {
    t: device_time,
    event: id,
    drawer: data.drawer || device,
    method: data.method,
    amount: data.amount,
    tip: 0,
    order: `account:${data.posting_id}`,
    id: data.posting_id,
    onAccount: true,
  };
}

const newTimeline = <T extends Timed>() => new Timeline<T>();

export class Takings {
  private readonly payments = new Map<string, Timeline<CashPayment>>();
  private readonly refunds = new Map<string, Timeline<CashRefund>>();
  private readonly recordsById = new Map<string, CashPayment[]>();
  private readonly firstRefunds = new Map<string, CashRefund>();
  private readonly repeats = new Set<CashRefund>();
  private readonly amendments = new Map<string, OrderHistory>();

  /** False when the payment was recorded before; the record with the smallest event id is the one that counts. */
  addPayment(payment: CashPayment): boolean {
    entryOf(this.payments, payment.drawer, newTimeline).add(payment);
    const records = entryOf(this.recordsById, payment.id, (): CashPayment[] => []);
    for (const record of records) this.repeats.add(record.event < payment.event ? payment : record);
    return records.push(payment) === 1;
  }

  /** Returns the records that this changed: the refund's own, and the one that counted for it until now. */
  addRefund({ id, device, device_time, data }: StoreEvent<"PaymentRefunded">): CashRefund[] {
    const held = this.firstRefunds.get(data.refund_id);
    if (held && held.event < id) return [];
    const refund = { t: device_time, event: id, drawer: device, method: data.method, amount: data.amount };
    this.firstRefunds.set(data.refund_id, refund);
    entryOf(this.refunds, device, newTimeline).add(refund);
    if (!held) return [refund];
    this.repeats.add(held);
    return [held, refund];
  }

  amend(event: Amendment): void {
    const held = entryOf(this.amendments, event.data.payment_id, (): OrderHistory => ({}));
    addToHistory(held, event);
  }

  recordsOf(paymentId: string): readonly CashPayment[] {
    return this.recordsById.get(paymentId) ?? [];
  }

  amended(payment: CashPayment): CashPayment {
    return amendedPayment(payment, payment.id, this.amendments.get(payment.id) ?? {});
  }

  paymentsIn(window: DrawerWindow): CashPayment[] {
    return within(this.payments, window)
      .filter((payment) => !this.repeats.has(payment))
      .map((payment) => this.amended(payment));
  }

  refundsIn(window: DrawerWindow): CashRefund[] {
    return within(this.refunds, window).filter((refund) => !this.repeats.has(refund));
  }
}

function within<T extends Timed>(
  byDrawer: Map<string, Timeline<T>>,
  { drawer, from, until }: DrawerWindow,
): T[] {
  return (
    byDrawer.get(drawer)?.slice(
      (t) => t >= from,
      (t) => t > until,
    ) ?? []
  );
}
