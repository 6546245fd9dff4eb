// Tills that are out of touch can record one payment, refund or charge on two orders, because one of them had merged the
// tables. It is the same money: only its first record counts, and what is done with a payment later goes with it.
import type { StoreEvent } from "../events/envelope.ts";
import type { MoneyEventType } from "../events/payloads.ts";
import type { Merges } from "./merges.ts";
import { addToHistory, type OrderHistory } from "./order-history.ts";

type MoneyEvent = StoreEvent<MoneyEventType>;

/** What all records of the same money have in common. */
export function moneyId({ type, data }: StoreEvent): string | undefined {
  if (type === "PaymentAdded") return data.payment_id;
  if (type === "PaymentRefunded") return data.refund_id;
  return type === "AccountPosted" ? data.posting_id : undefined;
}

function withoutMoney(history: OrderHistory = {}): { money: MoneyEvent[]; rest: OrderHistory } {
  const { PaymentAdded = [], PaymentRefunded = [], AccountPosted = [], ...others } = history;
  const { TipEntered = [], TenderCorrected = [], ...rest } = others;
  const money: Record<MoneyEventType, MoneyEvent[]> = {
    PaymentAdded,
    PaymentRefunded,
    AccountPosted,
    TipEntered,
    TenderCorrected,
  };
  return { money: Object.values(money).flat(), rest };
}

function billOf(orderId: string, merges: Merges): string {
  const merge = merges.get(orderId);
  return merge ? billOf(merge.data.order_id, merges) : orderId;
}

/** The histories of a family, in each the money that counts on its order. */
export function settleMoney(
  family: ReadonlySet<string>,
  histories: ReadonlyMap<string, OrderHistory>,
  merges: Merges,
): ReadonlyMap<string, OrderHistory> {
  const settled = new Map<string, OrderHistory>();
  const events: MoneyEvent[] = [];
  for (const orderId of family) {
    const { money, rest } = withoutMoney(histories.get(orderId));
    settled.set(orderId, rest);
    events.push(...money);
  }

  const first = new Map<string, MoneyEvent>();
  const firstOf = (type: string, id: string | undefined) => first.get(`${type} ${id}`);
  for (const event of events) {
    const id = moneyId(event);
    const held = firstOf(event.type, id);
    if (id !== undefined && !(held && held.id < event.id)) first.set(`${event.type} ${id}`, event);
  }

  for (const event of events) {
    const id = moneyId(event);
    if (id !== undefined && firstOf(event.type, id) !== event) continue;
    const { order_id = "", payment_id } = event.data;
    const payment = firstOf("PaymentAdded", payment_id) ?? firstOf("AccountPosted", payment_id);
    const paidOn = payment?.data.order_id ?? order_id;
    // Money stays where it is on a joint bill: what was paid and given back before the merge is no part of it.
    const staysPut = id !== undefined && billOf(paidOn, merges) === billOf(order_id, merges);
    const history = settled.get(staysPut ? order_id : paidOn);
    if (history) addToHistory(history, event);
  }
  return settled;
}
