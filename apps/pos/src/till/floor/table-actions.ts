// What the table sheet sends. Each says whether it worked; why not has been shown by then.
import { type DerivedOrder, dotted, isBarTab, payableAmount, tableOf, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import { finishPaidOrder } from "../entry/finish-order.ts";
import { allowedUnless, lowerTotalRefusal } from "../entry/lower-total.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { unsentText } from "../entry/unsent-food.ts";
import { voidOrder } from "../entry/void-order.ts";
import { printBill } from "../pay/print-bill.ts";
import { liveTableOrders } from "./live-floor.ts";

export interface SeatedOrder {
  order: DerivedOrder;
  /** What the sheet calls its table or tab. */
  label: string;
}

export type TableAction = (seated: SeatedOrder) => Promise<unknown>;

export const printTableBill: TableAction = ({ order, label }) =>
  printBill(order, translate("Bill for {label} sent to the printer", { label }));

/** A card that was approved after the pay dialog has left a paid table open: it is finished first, like any order. */
export const clearTable: TableAction = async ({ order, label }) => {
  if (!(await finishPaidOrder(order.id))) return false;
  if (!(await runOnOrder("clearTable", { order_id: order.id }, ({ cleared }) => cleared))) return false;
  // A party before this one may still owe money there.
  const left = liveTableOrders(isBarTab(order) ? "bar" : "table").get(tableOf(order));
  const due = left ? payableAmount(left) : 0;
  if (due > 0) toast(dotted(label, translate("{R} due", { R: formatMoneyPlain(due) })), "err");
  else toast(translate("{label} is free", { label }));
  return true;
};

export const voidTable: TableAction = ({ order, label }) => {
  const question = translate("Void {label}'s order #{number}?", { label, number: order.number });
  return voidOrder(order, question, translate("{label} voided and free", { label }));
};

export function moveTo(t: string): TableAction {
  return ({ order }) =>
    runOnOrder("moveTable", { order_id: order.id, to: t }, ({ table }) => table === t, {
      okText: translate("Moved to {t}", { t }),
    });
}

/**
 * Not while the other table pays by card: the money would find no order to be booked on. Whoever takes a table in is
 * told of the food that comes with it and that the kitchen has yet to hear of.
 */
export function mergeIn(other: DerivedOrder): TableAction {
  return async ({ order, label }) => {
    const unsent = unsentText(orderById(other.id) ?? other);
    const args = { order_id: order.id, from_order_id: other.id };
    const isMerged = ({ merged_from }: DerivedOrder) => merged_from?.includes(other.id);
    const merged = await runOnOrder("mergeTables", args, isMerged, {
      allowed: allowedUnless(() => lowerTotalRefusal(other)),
    });
    if (!merged) return false;
    toast(translate("{t} merged into {label}", { t: other.table ?? "", label }));
    if (unsent) toast(dotted(label, unsent), "err");
    const pct = orderById(order.id)?.service_charge?.pct;
    if (pct && pct !== order.service_charge?.pct) {
      toast(dotted(label, translate("Service charge {pct}%", { pct })));
    }
    return true;
  };
}

export function transferToListed(waiter: string): TableAction {
  return ({ order, label }) =>
    transfer(order, waiter, translate("{label} is now {n}'s", { label, n: waiter }));
}

export function transferToTyped(name: string): TableAction {
  return ({ order, label }) => transfer(order, name, translate("{label} is now {x}'s", { label, x: name }));
}

function transfer(order: DerivedOrder, to: string, okText: string) {
  return runOnOrder("transferServer", { order_id: order.id, to }, ({ server }) => server === to, { okText });
}

/** Fewer guests can take the automatic service charge off the bill. */
export function setCovers(order: DerivedOrder, covers: number): Promise<boolean> {
  const lowers = order.service_charge?.auto && covers < (order.covers ?? 0);
  const args = { order_id: order.id, covers, seen: order.covers };
  return runOnOrder("setCovers", args, (now) => now.covers === covers, {
    okText: translate("Guests updated"),
    allowed: lowers ? allowedUnless(() => lowerTotalRefusal(order)) : undefined,
  });
}
