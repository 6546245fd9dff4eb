// What is recorded of a payment once it is taken: the tip from its slip, and how it was really paid. The order and the
// drawer both go by it.
import type { StoreEvent } from "../events/envelope.ts";
import { latest, type OrderHistory } from "./order-history.ts";

export type Amendment = StoreEvent<"TipEntered" | "TenderCorrected">;

/** The latest correction counts, and the first tip: one that came with the payment, or else was entered. */
export function amendedPayment<P extends { method: string; tip?: number }>(
  payment: P,
  paymentId: string,
  { TipEntered, TenderCorrected }: OrderHistory,
) {
  const isAboutIt = ({ data }: Amendment) => data.payment_id === paymentId;
  const entered = payment.tip ? undefined : TipEntered?.find(isAboutIt)?.data;
  const tip = entered && { tip: entered.tip, tip_by: entered.by };
  const method = latest(TenderCorrected?.filter(isAboutIt))?.data.to ?? payment.method;
  const correction = method === payment.method ? undefined : { method, corrected_from: payment.method };
  return tip || correction ? { ...payment, ...tip, ...correction } : payment;
}
