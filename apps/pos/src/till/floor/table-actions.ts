// What the table sheet sends. Each says whether it worked; why not has been shown by then.
import { type DerivedOrder, translate, unsentLines } from "#core";
import { run } from "#frame/commands/run.ts";
import { askToVoid } from "../entry/ask-to-void.ts";
import { mayLowerTotal } from "../entry/lower-total.ts";

export interface SeatedOrder {
  order: DerivedOrder;
  /** What the sheet calls its table or tab. */
  label: string;
}

export type TableAction = (seated: SeatedOrder) => Promise<unknown>;

export const printBill: TableAction = ({ order, label }) =>
  run(
    "printBill",
    { order_id: order.id },
    { okText: translate("Bill for {label} sent to the printer", { label }) },
  );

/** Clearing closes the order, after which food that is paid for could not be sent any more. */
export const clearTable: TableAction = async ({ order, label }) => {
  const args = { order_id: order.id };
  const unsent = order.status !== "closed" && unsentLines(order).length > 0;
  if (unsent && !(await run("sendOrder", args))) return false;
  return run("clearTable", args, { okText: translate("{label} is free", { label }) });
};

export const voidOrder: TableAction = async ({ order, label }) => {
  if (!mayLowerTotal(order)) return false;
  const approval = await askToVoid(
    order,
    translate("Void {label}'s order #{number}?", { label, number: order.number }),
  );
  if (!approval) return false;
  const args = { order_id: order.id, approved_by: approval.name, reason: approval.reason };
  return run("voidOrder", args, { okText: translate("{label} voided and free", { label }) });
};

export function moveTo(t: string): TableAction {
  return ({ order }) =>
    run("moveTable", { order_id: order.id, to: t }, { okText: translate("Moved to {t}", { t }) });
}

/** Not while the other table pays by card: the money would find no order to be booked on. */
export function mergeIn(other: DerivedOrder): TableAction {
  return async ({ order, label }) => {
    const okText = translate("{t} merged into {label}", { t: other.table ?? "", label });
    return (
      mayLowerTotal(other) && run("mergeTables", { order_id: order.id, from_order_id: other.id }, { okText })
    );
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
  return run("transferServer", { order_id: order.id, to }, { okText });
}

/** Fewer guests can take the automatic service charge off the bill. */
export async function setCovers(order: DerivedOrder, covers: number): Promise<unknown> {
  if (order.service_charge?.auto && covers < (order.covers ?? 0) && !mayLowerTotal(order)) return false;
  return run("setCovers", { order_id: order.id, covers }, { okText: translate("Guests updated") });
}
