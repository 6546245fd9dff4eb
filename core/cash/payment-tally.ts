// The payments of one shift, added up as they come. A tip counts with its payment.
import { type PaymentMethod, paymentMethods } from "../events/vocabulary.ts";
import { isOneOf } from "../values/records.ts";
import { compareTimed } from "../values/timeline.ts";
import type { UntippedPayment } from "./cash-view.ts";
import type { CashPayment } from "./takings.ts";

export class PaymentTally {
  readonly totals: Record<PaymentMethod | "other", number> = {
    cash: 0,
    card: 0,
    qr: 0,
    aggregator: 0,
    voucher: 0,
    other: 0,
  };
  readonly orders = new Set<string>();
  cardTips = 0;
  private readonly untipped: UntippedPayment[] = [];
  private listed: UntippedPayment[] | undefined;
  private latest: CashPayment | undefined;

  constructor(oldestFirst: readonly CashPayment[]) {
    for (const payment of oldestFirst) this.add(payment);
  }

  /** Only a payment that comes after all the others can be added: the untipped ones are listed in order. */
  accepts(payment: CashPayment): boolean {
    return !this.latest || compareTimed(this.latest, payment) < 0;
  }

  add(payment: CashPayment): void {
    const { method, amount, tip, order, id, onAccount } = payment;
    this.latest = payment;
    this.totals[isOneOf(paymentMethods, method) ? method : "other"] += amount + tip;
    this.orders.add(order);
    if (method !== "card" || onAccount) return;
    if (tip > 0) {
      this.cardTips++;
    } else {
      this.untipped.push({ order, payment_id: id, amount });
      this.listed = undefined;
    }
  }

  untippedPayments(): UntippedPayment[] | undefined {
    if (this.untipped.length > 0) this.listed ??= this.untipped.slice();
    return this.listed;
  }
}
