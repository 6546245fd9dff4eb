// The floor as the agent's state has it now, and what its screens ask of the order screen.

import type { DerivedOrder } from "#core";
import { agentStore, dayOrders } from "#frame/agent/agent-store.ts";
import { tableOrder } from "./table-state.ts";

export interface FloorActions {
  /** An order has become the current one: show the menu. */
  onPicked: () => void;
  /** An order has become the current one: take its payment. */
  onPay: () => void;
}

export function clearAfterPay(): boolean {
  return Boolean(agentStore.catalog?.hq?.clear_after_pay);
}

/** Of a table's id or a tab's name. */
export function orderAt(table: string): DerivedOrder | undefined {
  return tableOrder(dayOrders(), table, clearAfterPay());
}
