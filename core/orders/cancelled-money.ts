// Money that was paid and given back before a merge is no part of the joint bill: carried over, its refund
// would be taken off that bill's sales. It stays behind on the order that was merged away.
import { compareById } from "../events/compare-by-id.ts";
import type { StoreEvent } from "../events/envelope.ts";
import { addToHistory, firstPer, type OrderHistory } from "./order-history.ts";

type MoneyEvent = StoreEvent<"PaymentAdded" | "PaymentRefunded" | "AccountPosted">;

const postingSigns = { charge: 1, refund: -1, payment: 0 };

function moneyEntry({ type, data }: MoneyEvent): { key: string; amount: number } {
  if (type === "PaymentAdded") return { key: `payment ${data.payment_id}`, amount: data.amount };
  if (type === "PaymentRefunded") return { key: `refund ${data.refund_id}`, amount: -data.amount };
  return { key: `posting ${data.posting_id}`, amount: postingSigns[data.kind] * data.amount };
}

/** Of the money, `cancelled` holds the payments and refunds up to the last moment at which nothing was paid. */
export function splitMoney(history: OrderHistory): { cancelled: OrderHistory; standing: MoneyEvent[] } {
  const { PaymentAdded = [], PaymentRefunded = [], AccountPosted = [], ...cancelled } = history;
  const entries = [
    ...firstPer(PaymentAdded, "payment_id"),
    ...firstPer(PaymentRefunded, "refund_id"),
    ...firstPer(AccountPosted, "posting_id"),
  ]
    .sort(compareById)
    .map(moneyEntry);
  let paid = 0;
  let cancelledCount = 0;
  for (const [index, { amount }] of entries.entries()) {
    paid += amount;
    if (paid === 0) cancelledCount = index + 1;
  }

  const cancelledKeys = new Set(entries.slice(0, cancelledCount).map(({ key }) => key));
  const standing: MoneyEvent[] = [];
  for (const event of [...PaymentAdded, ...PaymentRefunded, ...AccountPosted]) {
    if (cancelledKeys.has(moneyEntry(event).key)) addToHistory(cancelled, event);
    else standing.push(event);
  }
  return { cancelled, standing };
}
