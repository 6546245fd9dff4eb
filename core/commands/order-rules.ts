// The look-ups and preconditions that the commands of every group share.
import { type DerivedOrder, firstAtTable, isBarTab, isFinished } from "../orders/derived-order.ts";
import { followMerged, ordersOfDay } from "../orders/order-lookup.ts";
import type { TillState } from "../orders/till-state.ts";
import { ownEntry } from "../values/records.ts";
import { requireText, requireValue } from "./arguments.ts";
import { CommandError } from "./command-error.ts";
import type { CommandArgs } from "./context.ts";

export function requireDay(state: TillState): string {
  return requireValue(state.business_day, "No trading day is open");
}

export function findOrder(state: TillState, args: CommandArgs): DerivedOrder {
  return requireValue(ownEntry(state.orders, requireText(args, "order_id")), "Order not found");
}

/** The order, or the one that its bill went to: a colleague may have merged the table while the command was on its way. */
export function findStandingOrder(state: TillState, args: CommandArgs): DerivedOrder {
  return requireValue(followMerged(state, requireText(args, "order_id")), "Order not found");
}

export function requireOpen(order: DerivedOrder): DerivedOrder {
  if (isFinished(order)) throw new CommandError(`Order #${order.number} is ${order.status}`);
  return order;
}

export function requireUnvoided(order: DerivedOrder): DerivedOrder {
  if (order.status === "voided") throw new CommandError(`Order #${order.number} is voided`);
  return order;
}

export function requireUnlocked(order: DerivedOrder): DerivedOrder {
  if (requireOpen(order).locked) {
    throw new CommandError(`Order #${order.number} is locked for payment. Void it to make changes.`);
  }
  return order;
}

export function requireTable(order: DerivedOrder): string {
  return requireValue(order.table, `Order #${order.number} is not at a table`);
}

/**
 * The running order at a table, of two the one that the floor plan shows. Only the open day's: today's guests neither
 * join nor pay what an earlier day has left there. With `tab`, that on a bar tab: a tab named "4" is not table 4.
 */
export function openTableOrder(state: TillState, table: string, tab = false): DerivedOrder | undefined {
  return ordersOfDay(state, state.business_day)
    .filter((order) => order.table === table && isBarTab(order) === tab && !isFinished(order))
    .reduce<DerivedOrder | undefined>((found, order) => firstAtTable(order, found), undefined);
}

export function requireNotPrepaid(order: DerivedOrder): DerivedOrder {
  if (order.opened.payment_flow === "prepaid") {
    throw new CommandError("Prepaid orders were paid on their own channel");
  }
  return order;
}
