// Records a card payment that a guest made at the table, once, however often the cloud reports it.
// Of an overpayment only the due is recorded: the report's `applied` tells the cloud what to pay back.
import type { DerivedOrder } from "../../orders/derived-order.ts";
import { followMerged, orderWithPayment } from "../../orders/order-lookup.ts";
import type { TillState } from "../../orders/till-state.ts";
import { omitAbsent } from "../../values/records.ts";
import { hasPrepaidBalance } from "../prepaid-orders.ts";

export interface TablePayment {
  /** The cloud's id of the payment. */
  id: string;
  amount: number;
  order_id: string;
  tip?: number;
  table?: string;
  last4?: string;
}

interface Recorded {
  order_id: string;
  applied: number;
  closed: boolean;
}

type TablePayResolution =
  | ({ kind: "done" } & Recorded)
  | { kind: "refuse"; error: string }
  | { kind: "apply"; order: DerivedOrder; applied: number; closes: boolean };

export type TablePayReport = { id: string } & (({ ok: true } & Recorded) | { ok: false; error: string });

export type TablePayArgs = Omit<TablePayment, "id"> & { pay_id: string; staff: string };
export type TablePayOutcome = { ok: true } | { ok: false; error: string };

/** The `payment_id` on the order, by which a payment is recognised when it is reported again. */
export function tablePaymentId(cloudId: string): string {
  return `tablepay:${cloudId}`;
}

function findRecorded(state: TillState, cloudId: string): Recorded | undefined {
  const paymentId = tablePaymentId(cloudId);
  const order = orderWithPayment(state, paymentId);
  const payment = order?.payments.find(({ payment_id }) => payment_id === paymentId);
  if (!order || !payment) return undefined;
  return { order_id: order.id, applied: payment.amount, closed: order.status === "closed" };
}

export function resolveTablePayment(state: TillState, payment: TablePayment): TablePayResolution {
  const recorded = findRecorded(state, payment.id);
  if (recorded) return { kind: "done", ...recorded };

  const refuse = (error: string): TablePayResolution => ({ kind: "refuse", error });
  const amount = Math.round(payment.amount);
  if (!(amount > 0)) return refuse("Nothing to pay");
  const order = followMerged(state, payment.order_id);
  if (!order) return refuse("This bill is not on the till");
  if (order.status === "voided") return refuse("The bill was cancelled");
  if (order.status === "closed") return refuse("The bill was already closed");
  if (order.due <= 0 || hasPrepaidBalance(order)) return refuse("The bill was already paid");
  return { kind: "apply", order, applied: Math.min(amount, order.due), closes: amount >= order.due };
}

function reportOf(id: string, resolution: TablePayResolution): TablePayReport {
  if (resolution.kind === "apply") return { id, ok: false, error: "The till could not record it" };
  if (resolution.kind === "refuse") return { id, ok: false, error: resolution.error };
  return {
    id,
    ok: true,
    applied: resolution.applied,
    closed: resolution.closed,
    order_id: resolution.order_id,
  };
}

/** `run` runs `applyTablePayment`. Only what the state shows afterwards is reported as recorded. */
export async function payTableBill(
  getState: () => TillState,
  payment: TablePayment,
  run: (args: TablePayArgs) => TablePayOutcome | Promise<TablePayOutcome>,
): Promise<TablePayReport> {
  const { id, amount, tip, table, last4 } = payment;
  const before = resolveTablePayment(getState(), payment);
  if (before.kind !== "apply") return reportOf(id, before);

  const outcome = await run(
    omitAbsent({ pay_id: id, order_id: before.order.id, amount, tip, table, last4, staff: "Table QR" }),
  );
  const after = resolveTablePayment(getState(), payment);
  return after.kind === "done" || outcome.ok ? reportOf(id, after) : { id, ok: false, error: outcome.error };
}
